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
    public static string? NotesOrNull(this Player player, string bodyTextId)
    {
        if (bodyTextId.Split('.') is not [("gacha" or "tombola") and var kind, "notes", var id]
            || !Tables.Localization.ContainsKey(bodyTextId))
            return null;
        string Listed(string key) => $"<ul>{string.Concat(player.Reads(key).Split('\n').Select(line => $"<li>{line}</li>"))}</ul>";

        return $"<h2>{player.Reads($"{kind}.name.{id}")}</h2>{Listed(bodyTextId)}"
            + $"<h2>{player.Reads("gacha.rules.title")}</h2>{Listed($"{kind}.rules")}";
    }
}
