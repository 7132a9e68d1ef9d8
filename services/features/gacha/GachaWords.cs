namespace Korvane.Services;

/// <summary>Texts of the game data in a player's language, whatever language the client is showing.</summary>
static class GachaWords
{
    public static string Reads(this Player player, string key, params object?[] args) =>
        LocalizationText.In(player.Language, () => LocalizationText.Format(key, args));

    /// <summary>Stubs go by the name of their performer.</summary>
    public static string NameOf(this Player player, Goods goods) => LocalizationText.In(player.Language, () =>
        goods.Type == ItemType.sub_unit_fragment ? Performer.Costumes(goods.Id)[0].Name : goods.Type.ToName(goods.Id));

    /// <summary>The notes of an audition or a tombola, if that is what the id names.</summary>
    public static string? NotesOrNull(this Player player, string bodyTextId) =>
        bodyTextId.Split('.') is ["gacha" or "tombola", "notes", _] && Tables.Localization.ContainsKey(bodyTextId)
            ? string.Concat(player.Reads(bodyTextId).Split('\n').Select(paragraph => $"<p>{paragraph}</p>"))
            : null;
}
