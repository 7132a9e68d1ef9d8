namespace Korvane.Town.Guild;

/// <summary>On the Town's broker: somebody's role has changed, or somebody has gone.</summary>
public readonly record struct UpdateGuildMembersMessage;

public sealed class GuildPurgeProperties : Properties
{
    public string PlayerId { get => Get("KeyPlayerId", ""); set => Set("KeyPlayerId", value); }
    public int WorldId { get => Get<int>("KeyWorldId"); set => Set("KeyWorldId", value); }
    public string PlayerName { get => Get("KeyPlayerName", ""); set => Set("KeyPlayerName", value); }
}

public sealed class PopGuildPurgeProperties : Properties
{
    public bool IsPurge { get => Get<bool>("KeyIsPurge"); set => Set("KeyIsPurge", value); }
}

/// <summary>A guild's sheet closes with this when it turns out that the player has joined a guild meanwhile.</summary>
public sealed class PopGuildAlreadyJoinedProperties : Properties;
