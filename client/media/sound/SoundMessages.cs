namespace Pellox.Sound;

/// <summary>Sound messages are published under this type.</summary>
public interface ISoundMessage;

public sealed record StopBgmMessage : ISoundMessage;

public sealed record RepeatedBgmMessage : ISoundMessage;
