namespace Korvane.Network.Entities;

/// <summary>The gacha descriptions that the player has opened. What is held stays until it is removed.</summary>
public sealed class GachaAnnouncementEntity : Entity<GachaAnnouncementEntity>
{
    readonly Dictionary<string, string> announcements = [];

    public GachaAnnouncementEntity(string bodyTextId, string text) => Add(bodyTextId, text);

    public void Add(string bodyTextId, string text) => announcements.TryAdd(bodyTextId, text);

    public string Get(string bodyTextId) => announcements.GetValueOrDefault(bodyTextId, "");

    public void Remove(string bodyTextId) => announcements.Remove(bodyTextId);

    public override void Clear() => announcements.Clear();
}
