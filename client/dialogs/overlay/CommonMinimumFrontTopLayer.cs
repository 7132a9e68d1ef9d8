namespace Pellox.Common;

/// <summary>Holds the toast and the tooltip in front of the scenes that have no wallet.</summary>
public sealed class CommonMinimumFrontTopLayer : ViewLayer;
