/*
 * Names a campaign kind and finds its weekday bonus, by choosing a weekday set first and then the
 * row of that kind in it.
 */
namespace MasterData;

public static class ProduceCampaignTypeExtensions
{
    public static string ToName(this ProduceCampaignType type) => LocalizationText.GetByFormedKey("produce_campaign_type_format", type);

    /// <summary>The bonus of that kind in the weekday set that applies now.</summary>
    public static ProduceCampaignWeekdayData? ToWeekdayData(this ProduceCampaignType type)
    {
        var tables = MasterDataManager.Current;
        // The first running period wins; the default set steps in when none is running.
        var setId = tables.ProduceCampaignWeekdayPeriod.FirstOrDefault(period => period.IsValid)?.WeekdaySetId
            ?? tables.ProduceCampaignWeekdaySet.RequiredWith(set => set.IsDefault, true)?.Id;
        // Null when there is no default set either. The weekday itself is not checked here;
        // IsMatchDayOfWeek of the result tells whether it applies today.
        return setId is null ? null : type.FindWeekdayData(setId.Value);
    }

    /// <summary>
    /// Both set and kind must match; a miss is reported as a data fault.
    /// </summary>
    public static ProduceCampaignWeekdayData? FindWeekdayData(this ProduceCampaignType type, int weekdaySetId) =>
        MasterDataManager.Current.ProduceCampaignWeekday.FirstWith(row => (row.WeekdaySetId, row.BonusType), (weekdaySetId, type))
        ?? DataFault.Report<ProduceCampaignWeekdayData>($"campaign.xlsxのWeekdayにbonus_type:{type}のものが見つかりませんでした。");
}
