namespace Pellox.Common.Messages;

/// <summary>Pause (true) or resume the regular polling requests.</summary>
public readonly record struct ToggleRegularlyApiRequest(bool IsPause);

/// <summary>Show or hide the connecting pop-up.</summary>
public readonly record struct ConnectingPopupActiveMessage(bool IsActive);

public readonly record struct PreparationScreenTransition;
public readonly record struct PreparationCaptureBlurScreen;

/// <summary>A reboot is about to start.</summary>
public readonly record struct PreparationRebootMessage;

public readonly record struct PreparationClearCacheMessage;

/// <summary>A failed request sends the player back home.</summary>
public readonly record struct ApiErrorHandlingGoHomeMessage;

public readonly record struct ClickCancelConnectingPopupMessage;

/// <summary>A layer has been given the answer of the view that closed above it.</summary>
public sealed record OnLayerResumeWithPropertiesMessage(string FromViewName, Properties? Properties);

/// <summary>The dialog that ends a purchase with real money has closed.</summary>
public readonly record struct ClosedPurchaseFinishDialogMessage;
