using Korvane.Town.Gacha;

namespace Korvane.Network.Entities;

/// <summary>The details of the gacha menus that the player has opened. What is held stays until it is removed.</summary>
public sealed class GachaDetailEntity : Entity<GachaDetailEntity>
{
    readonly Dictionary<int, DetailModelBase[]> details = [];

    public GachaDetailEntity(int menuGroupId, DetailModelBase[] models) => AddGachaDetail(menuGroupId, models);

    public void AddGachaDetail(int menuGroupId, DetailModelBase[] models) =>
        details.TryAdd(menuGroupId, [.. models.DistinctBy(model => model.MenuItemId)]);

    public DetailModelBase[] GetachaDetail(int menuGroupId) => details.GetValueOrDefault(menuGroupId, []);

    public void Remove(int menuGroupId) => details.Remove(menuGroupId);

    public override void Clear() => details.Clear();
}
