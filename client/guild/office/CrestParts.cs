namespace Korvane.Town.Guild;

/// <summary>The signs or the cloths on offer. One that the guild has earned is new until it has been chosen once on this device.</summary>
sealed class CrestParts
{
    readonly string viewedKey;
    readonly int[] firstIds;
    readonly List<int> viewedIds;

    public CrestParts(int[] ids, int[] firstIds, int selectedId, string viewedKeyPrefix)
    {
        (Ids, this.firstIds, SelectedId) = (ids, firstIds, selectedId);
        viewedKey = viewedKeyPrefix + GuildUtility.MyGuild.Guild.guild_id;
        viewedIds = PlayerPrefsJson.GetPrefsListStruct<int>(viewedKey);
    }

    public int[] Ids { get; private set; }
    public int SelectedId { get; private set; }

    public bool IsNew(int id) => !firstIds.Contains(id) && !viewedIds.Contains(id);

    public void PutSelectedFirst() => Ids = [.. Ids.OrderBy(id => id != SelectedId).ThenBy(id => id)];

    public void Select(int id)
    {
        SelectedId = id;
        if (!IsNew(id))
            return;
        viewedIds.Add(id);
        PlayerPrefsJson.SetPrefsList(viewedKey, viewedIds);
    }
}
