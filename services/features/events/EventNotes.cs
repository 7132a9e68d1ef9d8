/*
 * Answers a key from an event's top screen with HTML in the player's language. Find matches the
 * key to a listed engagement, then prefers a text written in the EventNotes sheet, and falls back
 * on a prize list built from the tables; a key that fits neither gives null. PrizesOf turns raid
 * quests and tower stages into one list of shows, from which it builds the rows for wins, grades
 * and random finds.
 */
namespace Korvane.Services;

/// <summary>What the buttons About and Prizes of the event top tell. The prizes are read from the tables that give them.</summary>
static class EventNotes
{
    /// <summary>
    /// The event's id follows directly, so "prizes12" asks for the prizes of event 12.
    /// </summary>
    const string PrizesPrefix = "prizes";

    /// <summary>
    /// Read once, when the class is first used. Two lines with the same Key make ToDictionary
    /// throw, and then every use of this class fails, not just that text.
    /// </summary>
    static readonly Dictionary<string, Words> About =
        Sheets.Read("EventNotes").ToDictionary(line => line["Key"], line => line.Words("Body"));

    /// <summary>
    /// This and GradesHead leave the table open, because Table adds the rows and the closing tag.
    /// Their three columns must match the three cells given to Row.
    /// </summary>
    static readonly Words WinsHead = new(
        "<h2>For a win</h2><table><tr><th>Show</th><th>The first time</th><th>Every time</th></tr>",
        "<h2>勝つと</h2><table><tr><th>公演</th><th>はじめて</th><th>毎回</th></tr>");
    static readonly Words GradesHead = new(
        "<h2>For a quick win</h2><table><tr><th>Grade</th><th>By turn</th><th>Prize</th></tr>",
        "<h2>早く勝つと</h2><table><tr><th>評価</th><th>ターン</th><th>ごほうび</th></tr>");
    static readonly Words FindsHead = new("<h2>Now and then</h2>", "<h2>ときどき</h2>");
    static readonly Words Comma = new(", ", "、");

    public static string? Find(string key, Call call)
    {
        var engagement = Engagement.Listed(call)
            .FirstOrDefault(one => key == PrizesPrefix + one.Id || key == LinkOf(one)?.EventDescInformationId);
        // A written text wins over the prize list even for a prizes key. The picture needs an
        // event id, so a text without a matching engagement goes out without one.
        if (About.GetValueOrDefault(key)?.In(call.Player.Language) is { } about)
            return engagement is null ? about : $"<img src=\"{new Gazette(call).PictureUrl($"event{engagement.Id}")}\">{about}";
        // PrizesOf joins everything into a finished string inside this call, so its lazy queries
        // also run while the language is set.
        return engagement is null ? null : LocalizationText.In(call.Player.Language, () => PrizesOf(engagement));
    }

    static IGameEventExternalLink? LinkOf(Engagement engagement) => engagement.Term ?? engagement.Row as IGameEventExternalLink;

    static string PrizesOf(Engagement engagement)
    {
        var language = engagement.Call.Player.Language;
        (string Name, EventQuest Quest)[] shows =
        [
            .. engagement.RaidQuests.Select(quest => (quest.Name, EventQuest.Of(quest))),
            .. Tables.TowerStage.AllWith(stage => stage.TowerId, engagement.Id).Select(stage => (stage.Name, EventQuest.Of(stage))),
        ];
        var wins =
            from show in shows
            let setting = show.Quest.Setting
            select Row(show.Name, Group(show.Quest, setting.FirstClearRewardGroupId), Group(show.Quest, setting.NormalClearRewardGroupId));
        // The filter asks whether some show uses the grade's group, so a group shared by several
        // shows still gives one row for each grade.
        var grades =
            from grade in Tables.RaidScoreRewardSetting
            where shows.Any(show => show.Quest.Setting.ScoreRewardGroupId == grade.ScoreRewardGroupId)
            let prize = (IReward)grade
            let letter = $"{grade.BattleScore}".ToUpperInvariant()
            select Row(letter, $"{grade.MaxTurn}", Spell(prize.ItemType, prize.ItemId, prize.ItemQuantity));
        // Distinct compares the finished strings: the same item in the same amount is listed once,
        // while another amount of it stays as its own entry.
        var finds = shows.SelectMany(show => show.Quest.Setting.RandomRewardsAll().Select(find => Scaled(find, show.Quest)));
        return Table(WinsHead, wins) + Table(GradesHead, grades) + $"{FindsHead.In(language)}<p>{List(finds.Distinct())}</p>";

        string Table(Words head, IEnumerable<string> rows) => rows.Any() ? $"{head.In(language)}{string.Concat(rows)}</table>" : "";

        string List(IEnumerable<string> things) => string.Join(Comma.In(language), things);

        string Group(EventQuest quest, int groupId) => List(engagement.Type.ClearRewardsAll()
            .Where(reward => reward.RewardGroupId == groupId)
            .Select(reward => Scaled(reward, quest)));

        // The amount depends on the quest's correction group and the engagement's level, so the
        // list can differ between levels. Grade prizes skip this and show their plain quantity.
        string Scaled(IGameEventReward reward, EventQuest quest) =>
            Spell(reward.ItemType, reward.ItemId, reward.CorrectedItemQuantity(quest.CorrectionGroupId, engagement.Level));
    }

    static string Row(params string[] cells) => $"<tr>{string.Concat(cells.Select(cell => $"<td>{cell}</td>"))}</tr>";

    static string Spell(ItemType type, int id, long quantity) => $"{type.ToName(id)} ×{quantity:N0}";
}
