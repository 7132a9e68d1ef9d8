using Korvane.Common;

namespace Korvane.Town.Produce;

/// <summary>The calendar of the weekday campaigns. Its picture goes by the period; the days are filled from the game data.</summary>
public sealed class TownProduceCampaignDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public UITextureLoader calenderTexture = null!;
    public string normalResourceId = "Normal";

    /// <summary>From Monday on. Today's holds "on"; one with a single campaign holds "alone" and its kind.</summary>
    public List<CommonProduceCampaignOverview> days = [];

    protected override void OnLayerAppearOnce()
    {
        var tables = MasterDataManager.Current;
        var period = tables.ProduceCampaignWeekdayPeriod.FirstOrDefault(row => row.IsValid);
        var setId = period?.WeekdaySetId ?? tables.ProduceCampaignWeekdaySet.FirstOrDefault(row => row.IsDefault)?.Id;
        var resourceId = period?.ResourceId ?? normalResourceId;
        calenderTexture.Show(ResourcePaths.Format(PathType.ProduceCampaignCalender, resourceId, ResourcePaths.LanguageSuffix));
        var week = tables.ProduceCampaignWeekday.AllWith(row => row.WeekdaySetId, setId ?? 0);
        foreach (var (index, day) in days.Index())
        {
            var campaigns = Array.FindAll(week, row => (row.DayOfWeek & 1 << index) != 0);
            day.Setup(campaigns);
            if (campaigns is [var only])
            {
                day.Node.SetState("alone", true);
                day.Node.SetState(only.BonusType.ToString(), true);
            }
            day.Node.SetState(States.On, index + 1 == GameDay.Today.DayOfWeek.DayOfWeekToValue());
        }
        this.OpenUntilClosed(dialog);
    }
}
