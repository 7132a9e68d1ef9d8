namespace Korvane.Town.Gacha;

public enum GachaSceneType { Top, Result }

/// <summary>What the top screen and the result share. They read one and the same bag.</summary>
public class TownGachaPropertiesBase : Properties
{
    /// <summary>The menu that is shown, or to be shown first.</summary>
    public int MenuId { get => Get<int>("KeyMenuId"); set => Set("KeyMenuId", value); }

    /// <summary>The payment option that is being confirmed.</summary>
    public int PaymentUnitId { get => Get<int>("KeyPaymentUnitId"); set => Set("KeyPaymentUnitId", value); }

    public GachaSceneType CurrentGachaSceneType
    {
        get => Get<GachaSceneType>("KeyCurrentGachaSceneType");
        set => Set("KeyCurrentGachaSceneType", (int)value);
    }

    /// <summary>The player has drawn in spite of the warning about the props' level.</summary>
    public bool IsCheckedConfirmation { get => Get<bool>("KeyIsCheckedConfirmation"); set => Set("KeyIsCheckedConfirmation", value); }

    /// <summary>The present press has shown that warning.</summary>
    public bool IsOpenedConfirmationDialog
    {
        get => Get<bool>("KeyOpenedConfirmationDialog");
        set => Set("KeyOpenedConfirmationDialog", value);
    }

    public DateTimeOffset EndAt { get => Get<DateTimeOffset>("KeyEndAt"); set => Set("KeyEndAt", value); }
}

/// <summary>Whoever opens the gacha sets <see cref="TownGachaPropertiesBase.MenuId"/> at most.</summary>
public sealed class TownGachaTopProperties : TownGachaPropertiesBase
{
    /// <summary>Without them the screen asks the server.</summary>
    public GachaMenuMenuGroup[]? MenuGroups { get => Get<GachaMenuMenuGroup[]>("KeyMenuGroups"); set => Set("KeyMenuGroups", value); }

    public DetailModelBase[]? DetailModels { get => Get<DetailModelBase[]>("KeyDetailModels"); set => Set("KeyDetailModels", value); }

    public int SelectDetailMenuItemId { get => Get<int>("KeySelectDetailMenuItemId"); set => Set("KeySelectDetailMenuItemId", value); }

    /// <summary>A result covers the screen.</summary>
    public bool IsGachaExecuted { get => Get<bool>("KeyIsGachaExecuted"); set => Set("KeyIsGachaExecuted", value); }

    /// <summary>The buttons of a gacha stand.</summary>
    public bool IsGachaValidState { get => Get<bool>("KeyIsGachaValidState"); set => Set("KeyIsGachaValidState", value); }
}

public sealed class TownGachaResultProperties : TownGachaPropertiesBase
{
    public ResultModel? ResultModel { get => Get<ResultModel>("KeyResultModel"); set => Set("KeyResultModel", value); }

    /// <summary>The play is over and the panel is shown.</summary>
    public bool IsEffectEnd { get => Get<bool>("KeyIsEffectEnd"); set => Set("KeyIsEffectEnd", value); }

    public GachaPickupType GachaPickupType { get => Get<GachaPickupType>("KeyGachaPickupType"); set => Set("KeyGachaPickupType", value); }
}
