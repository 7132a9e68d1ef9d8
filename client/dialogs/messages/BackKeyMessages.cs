namespace Pellox.Common.Messages;

/// <summary>The publisher starts (true) or stops (false) holding back the device back key.</summary>
public readonly record struct BackButtonSuppressMessage(Component Publisher, bool IsSuppress);

/// <summary>The back key was pressed, and nothing held it back or took it.</summary>
public readonly record struct BackButtonMessage;

/// <summary>The dimmed background behind a dialog was tapped.</summary>
public readonly record struct BackgroundButtonMessage;

/// <summary>Register or remove an overlay that takes the back key; of several, the one on the topmost canvas gets it.</summary>
public readonly record struct BackButtonScreenOverlayMessage(
    Component Publisher, bool IsAdd, Canvas? Canvas = null, Action? OnClick = null);
