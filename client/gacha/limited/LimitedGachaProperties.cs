namespace Pellox.Town.LimitedGacha;

public enum GachaSceneType { Top, Result }

/// <summary>What the tombola's top screen and its result share.</summary>
public sealed class LimitedGachaProperties : Properties
{
    /// <summary>The one to show first.</summary>
    public int LimitedGachaId { get => Get<int>("KeyLimitedGachaId"); set => Set("KeyLimitedGachaId", value); }

    public LimitedGachaDetailModel[] DetailModels { get; set; } = [];
    public LimitedGachaDetailModel? SelectDetailModel { get; set; }

    /// <summary>The payment option that is being confirmed.</summary>
    public int PaymentUnitId { get; set; }

    /// <summary>None until they have been fetched, and after a draw.</summary>
    public LimitedGachaHistory[]? Histories { get; set; }

    /// <summary>Which of the two layers is showing.</summary>
    public GachaSceneType GachaSceneType { get; set; }

    public bool IsStopEmptyPickup { get; set; }

    /// <summary>The result has said its one word about the next tub.</summary>
    public bool IsOpenResetOnece { get; set; }

    public LimitedGachaResultModel? Result { get; set; }
}
