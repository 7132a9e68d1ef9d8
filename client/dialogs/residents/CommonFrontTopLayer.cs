namespace Pellox.Common;

/// <summary>Holds what stays in front of every screen of the Town: toasts, the tooltip, the wallet bar.</summary>
public sealed class CommonFrontTopLayer : ViewLayer;
