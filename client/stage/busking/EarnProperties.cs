/*
 * Carries values into and out of the earn screens for choosing a unit and for restoring its
 * energy. The values sit under string keys in the base class, apart from those of
 * PopTownProduceEarnUnitSelectProperties, which are plain properties. A key must stay the same
 * wherever the value is read or set by it.
 */
namespace Korvane.Town.ProduceEarn;

/// <summary>Who stands in the chosen slot (0 for nobody), and the deck as it is being edited.</summary>
public sealed class TownProduceEarnUnitSelectProperties : Properties
{
    public int SelectedPlayerSubUnitId { get => Get<int>("KeySelectedPlayerSubUnitId"); set => Set("KeySelectedPlayerSubUnitId", value); }
    /// <summary>
    /// Gives an empty array when no deck has been set, so a reader can go through it without a null
    /// check.
    /// </summary>
    public int[] DeckPlayerSubUnitIds { get => Get<int[]>("KeyDeckPlayerSubUnitIds", []); set => Set("KeyDeckPlayerSubUnitIds", value); }
}

/// <summary>Who leaves the deck and who joins it; 0 for nobody.</summary>
public sealed class PopTownProduceEarnUnitSelectProperties : Properties
{
    /// <summary>
    /// The two ids are independent: swapping 5 for 9 is (5, 9), emptying the slot is (5, 0) and
    /// filling an empty one is (0, 9).
    /// </summary>
    public int RemovePlayerSubUnitId { get; set; }
    public int SelectedPlayerSubUnitId { get; set; }
}

public sealed class TownProduceEarnRecoverTokenEnergyProperties : Properties
{
    /// <summary>
    /// No default is given, so a reader must be ready for null.
    /// </summary>
    public UnitPlayerEarnProduceSubUnit? EarnUnit
    {
        get => Get<UnitPlayerEarnProduceSubUnit>("KeyEarnUnit");
        set => Set("KeyEarnUnit", value);
    }
}

public sealed class ProduceEarnRecoverTokenEnergyConfirmDialogProperties : Properties
{
    public AvatarThumbnailModel? AvatarThumbnailModel
    {
        get => Get<AvatarThumbnailModel>("KeyAvatarThumbnailModel");
        set => Set("KeyAvatarThumbnailModel", value);
    }
}

public sealed class PopProduceEarnRecoverTokenEnergyConfirmDialogProperties : Properties
{
    public bool IsOk { get => Get<bool>("KeyIsOk"); set => Set("KeyIsOk", value); }
}

public sealed class TownProduceEarnRecoverTokenEnergyResultProperties : Properties
{
    public int SubUnitId { get => Get<int>("KeySubUnitId"); set => Set("KeySubUnitId", value); }
    /// <summary>
    /// Energy is kept from both sides of the recovery, because the unit itself can give only its
    /// present value.
    /// </summary>
    public int BeforeTokenEnergy { get => Get<int>("KeyBeforeTokenEnergy"); set => Set("KeyBeforeTokenEnergy", value); }
    public int AfterTokenEnergy { get => Get<int>("KeyAfterTokenEnergy"); set => Set("KeyAfterTokenEnergy", value); }
}
