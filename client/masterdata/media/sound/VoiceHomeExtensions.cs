namespace MasterData;

public static class VoiceHomeExtensions
{
    /// <summary>The lines that everybody has, and those whose voice the player has acquired for the unit.</summary>
    public static IEnumerable<VoiceHomeData> FilterSubUnitIdVoicePossessions(this IEnumerable<VoiceHomeData> homeVoices, int subUnitId) =>
        homeVoices.Where(line => line.VoiceCueId == 0 || IsOwned(line.VoiceCueId, subUnitId));

    /// <summary>
    /// At a login a seasonal line comes first; otherwise any line that fits the moment. Nobody says the same line twice in a row, also
    /// after a restart, unless they have no other.
    /// </summary>
    public static VoiceHomeData? ChooseLine(this IEnumerable<VoiceHomeData> homeVoices, int subUnitId, bool isLogin)
    {
        var key = string.Format(PlayerPrefsKeys.LastHomeLine, subUnitId);
        var last = Settings.GetString(key);
        var lines = homeVoices.FilterSubUnitIdVoicePossessions(subUnitId).ToList();
        var chosen = Choose(lines.FindAll(line => line.GetCueName() != last), isLogin) ?? Choose(lines, isLogin);
        if (chosen is not null)
            Settings.SetString(key, chosen.GetCueName());
        return chosen;
    }

    static VoiceHomeData? Choose(List<VoiceHomeData> lines, bool isLogin)
    {
        var seasonal = lines.FindAll(line => line.IsWithinLimited);
        if (isLogin && seasonal.MaxBy(line => line.Priority) is { } foremost)
            return foremost.Priority > 0 ? foremost : seasonal.Shuffle().First();
        var plain = lines.Where(line => !line.LimitExists && !line.TimeExists);
        return plain.Concat(lines.Where(line => line.IsWithinTime)).Concat(seasonal).Shuffle().FirstOrDefault();
    }

    static bool IsOwned(int voiceCueId, int subUnitId) =>
        MasterDataManager.Current.Voice.FirstOrDefault(row => row.VoiceCueId == voiceCueId && row.ContainsSubUnitId(subUnitId)) is { } voice
        && EntityRepository.GetOrNull<ArchiveEntity>()?.IsPossessionVoice(voice.Id) == true;
}
