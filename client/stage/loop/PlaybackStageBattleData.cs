/*
 * Reads a stored show from JSON and stamps it with the server's time, so that its start and end
 * are counted from the moment of reading.
 */
using Korvane.Town.Battle;

namespace Korvane.Town.Produce;

/// <summary>A recorded show, which begins at the moment it is read.</summary>
public sealed class PlaybackStageBattleData : PlaybackBattleData, IProduceStageStart
{
    public int endMilliseconds;
    public int stageId;

    public DateTimeOffset StartTime { get; private set; }
    public DateTimeOffset EndTime => StartTime.AddMilliseconds(endMilliseconds);
    public int EndMilliseconds => endMilliseconds;
    public int StageId => stageId;

    public static new PlaybackStageBattleData CreateFromJson(string json)
    {
        var data = RecordJson.Stored.Read<PlaybackStageBattleData>(json);
        // EndTime follows from this: with endMilliseconds at 60000, the show ends one minute after
        // the read.
        data.StartTime = ServerDateTime.Now;
        return data;
    }
}
