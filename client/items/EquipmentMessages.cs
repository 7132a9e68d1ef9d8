/*
 * Defines the small immutable values by which equipment screens report clicks, choices and a
 * finished enhancement. Each carries what its receiver needs to act, and EquipmentEnhancedMessage
 * carries nothing, so its arrival is the whole news.
 */
using Korvane.Common.Equipment;

namespace Korvane.Common.Messages;

// All of these travel on the Town's broker.

public readonly record struct EquipmentStrengthenClickedMessage(StrengthenButton.Parameters Parameters);
public readonly record struct EquipmentEnhancedMessage;
public readonly record struct EquipmentCustomizeClickedMessage(EquipmentCustomizeType Type);
public readonly record struct EquipmentCustomizeParameterCheckedMessage(CustomizeParameter ClickedParameter);
public readonly record struct EquipmentSelectorCellClickMessage(EquipmentChangeCell Cell, EquipmentEquipment Model);
public readonly record struct RecycleSelectionThumbnailClickMessage(int Index);
