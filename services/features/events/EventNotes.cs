namespace Korvane.Services;

/// <summary>What the buttons About and Prizes of the event top tell. The prizes are read from the tables that give them.</summary>
static class EventNotes
{
    const string PrizesPrefix = "prizes";

    static readonly Dictionary<string, Words> About =
        Sheets.Read("EventNotes").ToDictionary(line => line["Key"], line => line.Words("Body"));
    static readonly Words FirstWin = new("First win", "はじめての勝ち");
    static readonly Words EveryWin = new("Every win", "勝つたびに");

    public static string? Find(string key, Call call) => About.GetValueOrDefault(key)?.In(call.Player.Language)
        ?? (Engagement.Listed(call).FirstOrDefault(one => key == PrizesPrefix + one.Id) is { } engagement ? PrizesOf(engagement) : null);

    static string PrizesOf(Engagement engagement)
    {
        var language = engagement.Call.Player.Language;
        return LocalizationText.In(language, () =>
        {
            var quests = engagement.RaidQuests.Select(quest => (quest.Name, Quest: EventQuest.Of(quest)))
                .Concat(Tables.TowerStage.AllWith(stage => stage.TowerId, engagement.Id).Select(stage =>
                    (stage.Name, EventQuest.Of(stage))));
            return string.Concat(quests.Select(entry =>
                $"<h2>{entry.Item1}</h2><ul>{Line(FirstWin, entry.Item2, entry.Item2.Setting.FirstClearRewardGroupId)}"
                + $"{Line(EveryWin, entry.Item2, entry.Item2.Setting.NormalClearRewardGroupId)}</ul>"));
        });

        string Line(Words label, EventQuest quest, int groupId)
        {
            var prizes = engagement.Type.ClearRewardsAll().Where(reward => reward.RewardGroupId == groupId).Select(reward =>
                $"{reward.ItemType.ToName(reward.ItemId)} ×{reward.CorrectedItemQuantity(quest.CorrectionGroupId, engagement.Level):N0}");
            return $"<li><b>{label.In(language)}:</b> {string.Join(", ", prizes)}</li>";
        }
    }
}
