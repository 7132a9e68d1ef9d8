namespace Korvane.Network.Apis;

/// <summary>What it takes to draw a guild's emblem.</summary>
public interface IGuild
{
    long GuildId { get; }
    int IconId { get; }
    int IconBackGroundId { get; }
}
