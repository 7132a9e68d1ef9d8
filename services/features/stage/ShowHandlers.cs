namespace Korvane.Services;

/// <summary>The shows run one after the other by the server's clock, whether or not the player is watching.</summary>
static class ShowHandlers
{
    static readonly TimeSpan LongestAbsence = TimeSpan.FromHours(24);

    // The client's idea of the server's time is a little off.
    static readonly TimeSpan Slack = TimeSpan.FromSeconds(2);

    /// <summary>Answers with the show that is running. If that is over, all that was played since is paid, and a new one begins.</summary>
    public static ProduceStageStartResponse Start(ProduceStageStartRequest request, Call call)
    {
        var (player, last) = (call.Player, call.Player.Show);
        var stage = OpenStage(player, request.is_stage_changed ? request.changed_stage_id : last?.StageId ?? 1);
        var isRunning = last?.StageId == stage.Id && last.StartedAt <= call.Now && call.Now + Slack < last.EndsAt;
        var meanwhile = last is null || isRunning ? new() : MakeUpFor(last, call);
        var show = player.Show = isRunning ? last! : new() { StageId = stage.Id, StartedAt = call.Now, Seed = Random.Shared.Next() };

        // The log is not kept: its seed repeats it.
        var scene = new Scene(call.Ledger, stage);
        var log = scene.Play(show.Seed);
        (show.IsWin, show.EndsAt) = (Scene.IsWin(log), show.StartedAt.AddSeconds(Math.Ceiling(scene.SlotSeconds(log))));
        return new()
        {
            hotdeals = LuckyFindHandlers.AfterAbsence(TimeSpan.FromSeconds(meanwhile.total_seconds), call),
            campaign_weekday_ids = [.. scene.Campaigns.Select(campaign => campaign.Id)],
            produce_passive_skills =
                [.. scene.ExpKnacks.Select(knack => new PassiveSkillEffectivePassiveSkill { id = knack.PassiveSkillId, is_active = true })],
            character_rank_unit_conditions = ArchiveHandlers.ShowCounts(player, scene.UnitIds),
            status = new() { boss = FinaleHandlers.Status(player), stage = new() { cleared_max_stage_id = player.ClearedScene } },
            start_result = new()
            {
                batch_battle_result = meanwhile,
                is_new_battle_started = !isRunning,
                started_stage_id = stage.Id,
                started_at = show.StartedAt.ToString("O"),
                scheduled_end_time = show.EndsAt.ToString("O"),
                realtime_battle_resource = Scene.Resource(player, GameMode.stage),
                realtime_battle_result = log,
                stage_statistics = scene.Pace,
            },
        };
    }

    public static ProduceStageEndResponse End(ProduceStageEndRequest request, Call call)
    {
        if (call.Player.Show is not { IsRewarded: false } show)
            throw new Refusal("Korvane.Produce.AlreadyExecutedEndProgressError");
        show.IsRewarded = true;
        var scene = new Scene(call.Ledger, Tables.ProduceStage.Row(show.StageId));
        return new()
        {
            reward = scene.Reward(show.IsWin),
            stage_statistics = scene.Pace,
            character_rank_unit_conditions = ArchiveHandlers.ShowCounts(call.Player, scene.UnitIds),
        };
    }

    public static ProduceStageData OpenStage(Player player, int stageId) =>
        Tables.ProduceStage.Row(stageId) is var stage && stage.Number <= player.ClearedScene + 1
            ? stage
            : throw Refusal.Impossible($"Scene {stage.Number} is not open yet.");

    static ProduceBatchBattleResult MakeUpFor(Show last, Call call)
    {
        var away = Math.Min((call.Now - (last.IsRewarded ? last.EndsAt : last.StartedAt)).TotalSeconds, LongestAbsence.TotalSeconds);
        return away < 1 ? new() : new Scene(call.Ledger, Tables.ProduceStage.Row(last.StageId)).PlayFor((int)away, isMarathon: false);
    }
}

public sealed class Show
{
    public int StageId { get; init; }
    public int Seed { get; init; }
    public DateTimeOffset StartedAt { get; init; }
    public DateTimeOffset EndsAt { get; set; }
    public bool IsWin { get; set; }
    public bool IsRewarded { get; set; }
}

public sealed partial class Player
{
    /// <summary>The one that began last.</summary>
    public Show? Show { get; set; }

    /// <summary>The shows won with each performer in the cast.</summary>
    public Dictionary<int, int> ShowsByUnitId { get; init; } = [];
}
