namespace Korvane.Network.Apis;

/// <summary>What a list shows of another player. A record that does not carry one of the last members leaves it as it is here.</summary>
public interface IOtherPlayerProfile
{
    int WorldId { get; }
    string PlayerId { get; }
    string PlayerName { get; }
    int ThumbnailId { get; }
    int ThumbnailFrameId { get; }
    int EmblemId => 0;
    string Description => "";
    long TotalPower => 0;
    int Rank => 0;
    int UnlockUnitCount => 0;
    DateTimeOffset LastLoginAt => default;
    bool IsNpc => false;
}
