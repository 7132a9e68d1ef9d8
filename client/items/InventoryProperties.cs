/*
 * Defines the typed arguments and answers of the inventory screens. Arguments are mostly kept
 * under string keys in the Properties base, and sheets about one item inherit the same key for its
 * id. Each sheet still has its own class, since the type ties the properties to their layer.
 */
namespace Korvane.Town.Inventory;

// What the Prop Room and its sheets are opened with, and what they answer.

public enum InventoryTabType { Equipment = 1, Item, EquipmentFragment }

public sealed class TownInventoryProperties : Properties
{
    /// <summary>
    /// Opens on the equipment tab when the caller names none.
    /// </summary>
    public InventoryTabType CurrentTabType { get => Get("KeyCurrentTab", InventoryTabType.Equipment); set => Set("KeyCurrentTab", value); }
}

public sealed class TownInventoryDesignDialogProperties : Properties
{
    public bool IsSpecialDesignTab { get => Get<bool>("KeyIsSpecialDesignTab"); set => Set("KeyIsSpecialDesignTab", value); }
}

public sealed class TownInventoryRemakeSelectProperties : Properties
{
    const string Key = "KeySelectedPlayerEquipmentIds";

    public int[] SelectedPlayerEquipmentIds { get => Get<int[]>(Key, []); set => Set(Key, value); }
}

public sealed class PopTownInventoryRemakeSelectProperties : Properties
{
    public bool IsOk { get; set; }
    /// <summary>
    /// Starts as an empty list, so a declined answer can be read without a null check.
    /// </summary>
    public List<int> SelectedPlayerEquipmentIds { get; set; } = [];
}

/// <summary>Names the item that a sheet is about.</summary>
public abstract class SelectItemProperties : Properties
{
    public int SelectItemId { get => Get<int>("KeySelectItemId"); set => Set("KeySelectItemId", value); }
}

/// <summary>
/// Left unsealed because the fragment exchange derives from it and is told apart by its type.
/// </summary>
public class TownInventoryExchangeItemDialogProperties : SelectItemProperties;

/// <summary>Its type makes the exchange one of fragments.</summary>
public sealed class TownInventoryExchangeFragmentDialogProperties : TownInventoryExchangeItemDialogProperties
{
    public EquipmentEquipmentFragment? Fragment { get; set; }
}

public sealed class TownInventoryComposeItemDialogLayerProperties : SelectItemProperties;

/// <summary>
/// The id may be that of the box or of its key; the layer looks for either.
/// </summary>
public sealed class TownInventoryTreasureBoxDialogProperties : SelectItemProperties;

public sealed class TownInventoryUnlockTreasureBoxDialogProperties : SelectItemProperties;

public sealed class TownInventorySetTreasureBoxDialogProperties : SelectItemProperties;
