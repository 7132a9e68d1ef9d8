namespace MasterData;

/// <summary>A motion that a character plays outside battle.</summary>
public interface IAvatarOutGameMotionData
{
    int LoopCount { get; }
    string ResourceName { get; }
    bool IsDefault { get; }
    bool IgnoreRandomPlay { get; }
}
