using Pellox.Common.Chat;

namespace Pellox.Common.Messages;

/// <summary>Open or close the battle list of the global menu.</summary>
public readonly record struct OpenBattleListMessage(bool IsOpen);

/// <summary>Open or close the preparation list of the global menu.</summary>
/// <param name="IsWayBack">The player is leaving one of its places, so that its own Back leads on to the home screen.</param>
public readonly record struct OpenPreparationListMessage(bool IsOpen, bool IsWayBack = false);

/// <summary>Open or close the "other" list of the global menu.</summary>
public readonly record struct OpenOtherListMessage(bool IsOpen);

/// <summary>The footer button with this instance id was selected.</summary>
public readonly record struct SelectedFooterButton(int InstanceId);

/// <summary>Show or hide the global menu.</summary>
public readonly record struct GlobalMenuActiveMessage(bool IsActive);

/// <summary>Enable or disable the global menu buttons.</summary>
public readonly record struct GlobalMenuButtonActiveMessage(bool IsActive);

/// <summary>Show or hide the header help button.</summary>
public readonly record struct GlobalHeaderHelpButtonActiveMessage(bool IsActive);

/// <summary>Show or hide the header chat button.</summary>
public readonly record struct GlobalHeaderChatButtonActiveMessage(bool IsActive);

/// <summary>Show or hide the header buttons.</summary>
public readonly record struct GlobalHeaderButtonsActiveMessage(bool IsActive);

/// <summary>Force the global menu open or closed; IsHome: switch to its home form.</summary>
public readonly record struct ForceSwitchGlobalMenuMessage(bool IsOpen, bool IsHome);

/// <summary>The global menu moves to the view ViewName.</summary>
public readonly record struct GlobalMenuTransition(string ViewName);

public readonly record struct OpendChargeTopMessage;
public readonly record struct ManuallyClosedPreparationListMessage;

/// <summary>Open the shop of this currency.</summary>
public readonly record struct OpenChargeTopMessage(ItemType ItemType);

/// <summary>Open or close the chat, on a certain tab if asked.</summary>
public readonly record struct OpenChatMessage(
    bool IsOpen, bool IsSelectTab = false, ChatTabType TabType = ChatTabType.World, bool IsCheckNewMessage = false);
