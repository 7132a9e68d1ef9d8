namespace Korvane.Town.MultiPvp;

/// <summary>On the Town's broker: the map of the Lamp Round has changed, and should be fetched now.</summary>
public readonly record struct ForceRequestMapUpdateMessage;
