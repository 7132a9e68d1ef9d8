/*
 * Holds what the galley's screens tell each other: messages for choices made on the spot, and
 * properties for the dialogs that are opened or closed. Seats are named by their index, suppers by
 * their id.
 */
namespace Pellox.Town.Backstage;

// All on the Town's broker.
public readonly record struct BackstageSlotUnitMessage(int SlotIndex, int SubUnitId);
public readonly record struct BackstageSlotParameterMessage(int SlotIndex, UnitParameterType ParameterType);
/// <summary>
/// Carries the points along with the id, so a listener can weigh them against the room in the pot
/// without looking the supper up.
/// </summary>
public readonly record struct BackstageManagementBoxLunchMessage(int BoxLunchId, int RecoveryGaugePoint);
public readonly record struct BackstageManagementBoxLunchUsedMessage(int BoxLunchId);

/// <summary>
/// Use goes by the stock and shows the use mark; Buy shows the price.
/// </summary>
public enum TabMode { Use, Buy }

public sealed class TownBackstageTopProperties : Properties
{
    /// <summary>The seat for which somebody is being chosen.</summary>
    public int SlotIndex { get; set; }
}

public sealed class TownBackstageParameterSelectProperties : Properties
{
    public int SlotIndex { get; init; }
    public UnitParameterType ParameterType { get; init; }
}

public sealed class TownBackstageOverflowConfirmProperties : Properties
{
    public int BoxLunchId { get; init; }
}

public sealed class TownBackstageOverflowConfirmPopProperties : Properties
{
    /// <summary>
    /// Can be set after creation, unlike the supper's id in the confirm dialogs.
    /// </summary>
    public ButtonType ButtonType { get; set; }
}

public sealed class TownBackstageBuyConfirmProperties : Properties
{
    public int BoxLunchId { get; init; }
}
