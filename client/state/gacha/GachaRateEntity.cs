/*
 * Caches rate text under menu group, menu item and key id together, so one menu item can hold
 * several pages. Remove drops a whole group at once.
 */
namespace Korvane.Network.Entities;

/// <summary>The rate pages that the player has opened. What is held stays until it is removed.</summary>
public sealed class GachaRateEntity : Entity<GachaRateEntity>
{
    readonly Dictionary<(int MenuGroupId, int MenuItemId, int KeyId), string> rates = [];

    public GachaRateEntity(int menuGroupId, int menuItemId, int keyId, string rate) => Add(menuGroupId, menuItemId, keyId, rate);

    /// <summary>
    /// The first text wins: adding under a held key changes nothing until that key is removed.
    /// </summary>
    public void Add(int menuGroupId, int menuItemId, int keyId, string rate) => rates.TryAdd((menuGroupId, menuItemId, keyId), rate);

    public string Get(int menuGroupId, int menuItemId, int keyId) => rates.GetValueOrDefault((menuGroupId, menuItemId, keyId), "");

    public void Remove(int menuGroupId)
    {
        // Dictionary tolerates removal during enumeration, but an addition inside this loop would
        // make it throw.
        foreach (var key in rates.Keys.Where(key => key.MenuGroupId == menuGroupId))
            rates.Remove(key);
    }

    public override void Clear() => rates.Clear();
}
