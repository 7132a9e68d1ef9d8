namespace Pellox.Common.Messages;

/// <summary>Fades the whole global menu in or out.</summary>
public readonly record struct RootCanvasGroupFade(bool IsActive, bool IsAnimated = true);
