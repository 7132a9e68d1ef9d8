namespace MasterData;

public static class MultiPvpTimeSettingTypeExtensions
{
    /// <summary>The time from midnight; <see cref="TimeSpan.MinValue"/> when the setting names none.</summary>
    public static TimeSpan ToTimeOfDay(this MultiPvpTimeSettingType type)
    {
        var text = MasterDataManager.Current.MultiPvpTimeSetting.FirstWith(row => row.SettingType, type)?.Time;
        return TimeOfDay.Parse(text)
            ?? DataFault.Report<TimeSpan?>($"MultiPvpTimeSettingType[{type}]の設定時間[{text}]が正しく時間に変換できる文字列になっていません!!")
            ?? TimeSpan.MinValue;
    }

    /// <summary>That time in the current game day, whose small hours come after its evening.</summary>
    public static DateTimeOffset ToDateTime(this MultiPvpTimeSettingType type)
    {
        var time = type.ToTimeOfDay();
        if (time == TimeSpan.MinValue)
            return default;
        var isSmallHours = time > TimeSpan.Zero && time < GameDay.ChangeDayClock;
        return ServerDateTime.MoveToServerTimeZone(GameDay.Today.AddDays(isSmallHours ? 1 : 0) + time);
    }
}
