/*
 * Defines what goes into the spending question and what comes out of it. The caller fills
 * ConsumptionConfirmProperties; the dialog returns PopConsumptionConfirmProperties when it closes,
 * after a no as well as a yes. The two share the key "KeyOrderViewName", but they are separate
 * objects, and the dialog copies that value across only on a yes.
 */
namespace Korvane.Common;

/// <summary>Its texts are shown as they are.</summary>
public sealed class ConsumptionConfirmProperties : Properties
{
    public const string ViewName = "CommonConsumptionConfirmDialog";

    public ItemType ItemType { get => Get<ItemType>("KeyItemType"); set => Set("KeyItemType", value); }
    public int ItemId { get => Get<int>("KeyItemId"); set => Set("KeyItemId", value); }
    /// <summary>
    /// The price in units of the item. It is compared with what the player holds, and a price of 0
    /// can be paid by anybody.
    /// </summary>
    public int Quantity { get => Get<int>("KeyQuantity"); set => Set("KeyQuantity", value); }
    public string? Title { get => Get<string>("KeyTitle"); set => Set("KeyTitle", value); }
    public string? Message { get => Get<string>("KeyMessage"); set => Set("KeyMessage", value); }
    public string? ButtonText { get => Get<string>("KeyButtonText"); set => Set("KeyButtonText", value); }
    public bool IsActiveCheckBox { get => Get<bool>("KeyIsActiveCheckBox"); set => Set("KeyIsActiveCheckBox", value); }
    public bool CheckBoxState { get => Get<bool>("KeyCheckBoxState"); set => Set("KeyCheckBoxState", value); }
    public string? CautionText { get => Get<string>("KeyCautionText"); set => Set("KeyCautionText", value); }
    public DateTimeOffset EndAt { get => Get<DateTimeOffset>("KeyEndAt"); set => Set("KeyEndAt", value); }

    /// <summary>Comes back with a yes, so that the caller knows its own question.</summary>
    public string? OrderViewName { get => Get<string>("KeyOrderViewName"); set => Set("KeyOrderViewName", value); }
}

public sealed class PopConsumptionConfirmProperties : Properties
{
    public bool EnableCheckBox { get => Get<bool>("KeyEnableCheckBox"); set => Set("KeyEnableCheckBox", value); }
    /// <summary>
    /// The caller must test this before it spends, since an answer also arrives when the player
    /// declines.
    /// </summary>
    public bool IsSelectedExecution { get => Get<bool>("KeyIsSelectedExecution"); set => Set("KeyIsSelectedExecution", value); }
    public string? OrderViewName { get => Get<string>("KeyOrderViewName"); set => Set("KeyOrderViewName", value); }
}
