namespace Pellox.Sound;

/// <summary>Sound messages are published under this type.</summary>
public interface ISoundMessage;

public sealed record StopBgmMessage : ISoundMessage;

public sealed record RepeatedBgmMessage : ISoundMessage;

/// <summary>The home screen holds the music back during its opening events, or lets it go.</summary>
public readonly record struct SuppressHomeBgm(bool IsSuppress, bool IsPlayImmediately);
