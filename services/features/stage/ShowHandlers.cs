namespace Korvane.Services;

/// <summary>The shows run one after the other by the server's clock, whether or not the player is watching.</summary>
static class ShowHandlers
{
    static readonly TimeSpan LongestAbsence = TimeSpan.FromHours(24);

    // The client's idea of the server's time is a little off.
    static readonly TimeSpan Slack = TimeSpan.FromSeconds(2);

    /// <summary>
    /// Answers with the show that is running, whatever scene is asked for. If that is over, all that was played since is paid, and a
    /// new one begins.
    /// </summary>
    public static ProduceStageStartResponse Start(ProduceStageStartRequest request, Call call)
    {
        var (player, last) = (call.Player, call.Player.Show);
        var wanted = request.is_stage_changed ? OpenStage(call, request.changed_stage_id) : player.CurrentScene;
        var isRunning = last is not null && call.Now + Slack < last.EndsAt;
        var stage = isRunning ? player.CurrentScene : wanted;
        var meanwhile = last is null || isRunning ? new() : MakeUpFor(last, wanted, call);
        var show = player.Show = isRunning ? last! : new() { StageId = stage.Id, StartedAt = NextStart(call), Seed = call.Dice.Next() };

        // The log is not kept: its seed repeats it.
        var scene = new Scene(call.Ledger, call.Dice, stage);
        var log = scene.Play(show.Seed);
        (show.IsWin, show.DecidedAt) = (Scene.IsWin(log), show.StartedAt.AddSeconds(Scene.FightSeconds(log)));
        show.EndsAt = show.StartedAt.AddSeconds(Math.Ceiling(scene.SlotSeconds(log)));
        return new()
        {
            hotdeals = LuckyFindHandlers.AfterAbsence(TimeSpan.FromSeconds(meanwhile.total_seconds), call),
            campaign_weekday_ids = [.. scene.Campaigns.Select(campaign => campaign.Id)],
            produce_passive_skills = scene.ExpKnacks,
            effective_link_skill_level_ids = Array.ConvertAll(scene.Harmonies, level => level.Id),
            genesis_count = player.FirstCastCount,
            earn_total_seconds = player.Busking.SecondsAt(call.Now),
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

    /// <summary>Pays a show once, and only when its fight has been played out.</summary>
    public static ProduceStageEndResponse End(ProduceStageEndRequest request, Call call)
    {
        if (call.Player.Show is not { IsRewarded: false } show)
            throw new Refusal("Korvane.Produce.AlreadyExecutedEndProgressError");
        if (call.Now + Slack < show.DecidedAt)
            throw new Refusal("Korvane.Produce.EndProcessNotExecutedError");
        show.IsRewarded = true;
        var scene = new Scene(call.Ledger, call.Dice, call.Player.CurrentScene);
        return new()
        {
            reward = scene.Reward(show.IsWin),
            stage_statistics = scene.Pace,
            genesis_count = call.Player.FirstCastCount,
            earn_total_seconds = call.Player.Busking.SecondsAt(call.Now),
            character_rank_unit_conditions = ArchiveHandlers.ShowCounts(call.Player, scene.UnitIds),
        };
    }

    public static ProduceStageData OpenStage(Call call, int stageId) =>
        Tables.ProduceStage.Row(stageId) is var stage && stage.Number <= call.Player.ClearedScene + 1 && stage.StartAt <= call.Now
            ? stage
            : throw Refusal.Impossible($"Scene {stage.Number} is not open yet.");

    // Asking within the slack gains no time.
    static DateTimeOffset NextStart(Call call) =>
        call.Player.Show?.EndsAt is { } end && end > call.Now ? end : call.Now;

    // A scene is chosen while a show runs, so whatever came after that show was played in the chosen one.
    static ProduceBatchBattleResult MakeUpFor(Show last, ProduceStageData chosen, Call call)
    {
        var left = last.IsRewarded ? last.EndsAt : last.StartedAt;
        var due = (int)Math.Clamp((call.Now - left).TotalSeconds, 0, LongestAbsence.TotalSeconds);
        if (due == 0)
            return new();
        // A show that was never paid belongs to the absence.
        var length = (int)(last.EndsAt - last.StartedAt).TotalSeconds;
        var unpaid = last.IsRewarded || due < length - Slack.TotalSeconds ? null : last;
        var away = unpaid is null ? due : Math.Max(0, due - length);
        var isOnlyThatShow = away < length;
        // No show was played in a scene that a Finale has opened since.
        var wasOpen = chosen.Number <= call.Player.CurrentScene.Number || !(call.Player.ClearedAt > last.EndsAt);
        return new Scene(call.Ledger, call.Dice, wasOpen && !isOnlyThatShow ? chosen : call.Player.CurrentScene).MakeUpFor(away, unpaid);
    }
}

public sealed record Show
{
    public int StageId { get; init; }
    public int Seed { get; init; }
    public DateTimeOffset StartedAt { get; init; }

    /// <summary>The fight is over; the bows and the countdown follow.</summary>
    public DateTimeOffset DecidedAt { get; set; }

    public DateTimeOffset EndsAt { get; set; }
    public bool IsWin { get; set; }
    public bool IsRewarded { get; set; }
}

public sealed partial class Player
{
    /// <summary>The one that began last.</summary>
    public Show? Show { get; set; }

    public ProduceStageData CurrentScene => Tables.ProduceStage.Row(Show?.StageId ?? 1);

    /// <summary>The shows won with each performer in the cast.</summary>
    public Dictionary<int, int> ShowsByUnitId { get; init; } = [];
}
