namespace Korvane.Town.Live.GameEvent;

/// <summary>How the screens that all events share take on the looks of one.</summary>
public static class GameEventLooks
{
    /// <summary>Puts the object in the state that has the kind's name.</summary>
    public static void SetKind(this Node node, RaidType raidType)
    {
        foreach (var kind in Enum.GetValues<RaidType>())
            node.SetState($"{kind}", kind == raidType);
    }

    /// <summary>The event's place with nobody in it.</summary>
    public static void ShowPlaceOf(this UITextureLoader loader, int raidId) => loader.Show(PathType.GameEventPlace, raidId);
}
