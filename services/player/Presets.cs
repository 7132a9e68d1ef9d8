/*
 * Makes players from the rows of the Presets sheet and adds them to the call's game. Create builds
 * a blank player, turns the starting kit into a first troupe and cast, and gives the row's goods;
 * for Mid and Veteran it then adds a simulated past, in steps that read what earlier ones left on
 * the player. Arrive stops after the starting kit. Gifts go through a Ledger dated to the player's
 * start or to the present, depending on the step.
 */
namespace Korvane.Services;

public enum Preset { New, Mid, Veteran }

/// <summary>Makes players: the one who signs up, and those who have a game behind them.</summary>
static class Presets
{
    /// <summary>
    /// Built once, when the class is first used: a row whose name is no Preset, or a second row for
    /// the same one, makes that fail.
    /// </summary>
    static readonly Dictionary<Preset, Sheet.Line> Careers =
        Sheets.Read("Presets").ToDictionary(line => Enum.Parse<Preset>(line["Preset"]));

    public static Player Create(Preset preset, Call call, LanguageType language)
    {
        var career = Careers[preset];
        var player = Blank(career, call, language, Guid.NewGuid().ToString());
        // New, Mid and Veteran seed the dice with 0, 1 and 2, so each preset repeats its own
        // sequence of rolls. Reordering the enum, or adding a roll to an early step, changes what
        // the later steps draw.
        var (ledger, dice) = (new Ledger(player, player.StartedAt), new Random((int)preset));
        Begin(ledger, dice);
        ledger.Give(career.Goods());
        if (preset != Preset.New)
        {
            Troupes.Raise(player, career.Whole("Rank"), career.Whole("Performers"), dice);
            Furnish(player, career, dice);
            Friendship.Backdate(ledger, leftToCollect: preset == Preset.Mid ? 0 : 3);
            Remember(new Ledger(player, call.Now), career.Whole("Days"));
            ContestHandlers.Backdate(player, call.Now);
            GuildLife.Backdate(player, preset == Preset.Mid ? GuildMemberRoleType.member : GuildMemberRoleType.admin, call.Now);
            new Festival(player, call.Now, []).Backdate(pointsAnEvening: preset == Preset.Mid ? 4 : 9);
            BuskingHandlers.Backdate(player, call.Now, lamps: preset == Preset.Mid ? 5 : 12);
        }
        if (preset == Preset.Mid)
            Interrupt(player, call.Now);
        call.Game.Players.Add(player);
        if (preset != Preset.New)
            EventPast.Backdate(player, call, isKeen: preset == Preset.Veteran);
        return player;
    }

    /// <summary>Somebody who has only just stepped off the ferry: nobody has joined them yet.</summary>
    public static void Arrive(Call call, LanguageType language, string id)
    {
        var player = Blank(Careers[Preset.New], call, language, id);
        GiveStartingKit(new Ledger(player, call.Now));
        call.Game.Players.Add(player);
    }

    /// <summary>
    /// The short id always has nine digits, as the upper bound of Next is exclusive.
    /// </summary>
    static Player Blank(Sheet.Line career, Call call, LanguageType language, string id) => new()
    {
        AccountId = call.AccountId,
        WorldId = call.WorldId,
        Id = id,
        ShortId = call.Dice.Next(100_000_000, 1_000_000_000),
        Name = career.Words("Name").In(language),
        Language = language,
        StartedAt = call.Now.AddDays(-career.Whole("Days")),
        SignedInAt = call.Now,
        Profile = new() { IconId = Tables.ProfileIcon[0].Id, UnitId = Tables.ProfileIcon[0].SubUnitId },
        Today = new() { Date = call.Now.GameDate },
        Season = new() { StartedAt = Season.CurrentStart },
    };

    static void GiveStartingKit(Ledger ledger)
    {
        ledger.Give(Tables.InitialItems.Select(row => new Goods(row.ItemType, row.ItemId, row.Quantity)));
        ledger.Give(Tables.ChatStamp.Where(stamp => stamp.IsInitialUnlocked).Select(stamp => new Goods(ItemType.stamp, stamp.Id, 1)));
    }

    static void Begin(Ledger ledger, Random dice)
    {
        var player = ledger.Player;
        GiveStartingKit(ledger);
        // The holdings are copied first, as Held reads them lazily and a change to that list
        // during the loop would throw. The career's goods come only after Begin, so the stubs
        // invited here are those of the starting kit.
        foreach (var stubs in player.Held(ItemType.sub_unit_fragment).ToList())
            Troupes.Invite(ledger, stubs.Id, dice);
        Troupes.CastTheStrongest(player, lineups: 1);
    }

    static void Furnish(Player player, Sheet.Line career, Random dice)
    {
        var ledger = new Ledger(player, player.StartedAt);
        var plenty = career.Whole("Plenty");
        var supplies = Tables.ConsumableItem.ExceptBy(Tables.GuildHuntTreasureBox.Select(box => box.ItemId), item => item.Id);
        ledger.Give(supplies.Select(item => Goods.Item(item.Id, dice.Next(1, plenty))));
        ledger.Give(Tables.Medal.Select(medal => new Goods(ItemType.medal, medal.Id, dice.Next(plenty))));
        // An even id gets just the number needed, and an odd one is a single part short: of 50, id
        // 4 gets 50 and id 5 gets 49.
        ledger.Give(Tables.EquipmentFragment.Select(parts =>
            new Goods(ItemType.equipment_fragment, parts.Id, parts.NecessaryNumber - parts.Id % 2)));
        ledger.Give(Tables.SubUnit.Select(unit => Goods.Stubs(unit.Id, dice.Next(Performer.Costumes(unit.Id)[0].RequiredFragment))));
        ledger.Give(player.MetUnitIds.Where(id => id != player.Profile.IconId).Select(id => new Goods(ItemType.profile_icon, id, 1))
            .ToList());

        SpareProps.Furnish(player, career.Whole("SpareProps"), dice);
        // Rounds down to whole hundreds: 250 performers add 200 places, which makes 300 with the
        // first 100. The room thus exceeds the troupe, and below 100 performers nothing is added.
        player.AddedTroupeRoom = player.Troupe.Count / 100 * 100;
        player.GuildId = career.Whole("GuildId");
        player.Profile.Description = career.Words("Description").In(player.Language);
        // Throws if no emblem is held by now, so an earlier step must have given one.
        player.Profile.EmblemId = player.Held(ItemType.emblem).Last().Id;
    }

    /// <summary>The deeds that such a player has behind them, and the rewards that they have long since collected.</summary>
    static void Remember(Ledger ledger, int days)
    {
        var (player, now) = (ledger.Player, ledger.Now);
        // Ever gets the daily figure times the days, the season two days' worth, and today a
        // quarter, rounded down. Over 30 days, 900 shows a day become 27000, 1800 and 225, while 3
        // finales leave 0 for today.
        foreach (var (deed, aDay) in new[]
            { (Goal.RollCalls, 1), (Goal.Shows, 900), (Goal.Finales, 3), (Goal.Polishes, 7), (Goal.Drills, 40), (Goal.Rehearsals, 9) })
            (player.Ever[deed], player.Season.Deeds[deed], player.Today.Deeds[deed]) =
                (aDay * days, aDay * 2, deed == Goal.RollCalls ? 0 : aDay / 4);
        (player.Ever[Goal.DailyPoints], player.Season.Deeds[Goal.DailyPoints]) = (14 * days, 220);
        player.Season.Deeds[Goal.RollCalls] = 1;
        player.TutorialIds.UnionWith(Tables.TutorialAfterSignup.Select(row => row.Id));
        player.RewardedPatronLevel = player.PatronLevel;
        player.RollCall.Backdate(now);
        // Worked out from left to right in whole numbers: 7 days give 56 / 5 = 11 calls, and the
        // remainder keeps the result within one round.
        player.AttendedCalls = days * 8 / 5 % Attendance.CallsOfARound;
        player.Season.CampaignCards[Tables.CampaignLoginBonus[0].Id] = new(2, now.GameDate.AddDays(-1));
        player.Show = new() { StageId = player.ClearedScene, StartedAt = now, EndsAt = now, IsRewarded = true };
        player.ClearedAt = now;
        player.Passes[Tables.StageUpPass[1].Id] = new() { EndsAt = now.EndOfDays(12), Purchases = 1 };
        player.Today.CollectedPassIds.UnionWith(player.Passes.Keys);

        // The second round is for the points that the first has brought.
        CollectAllButTheLatest(player, now);
        CollectAllButTheLatest(player, now);
        TourBookHandlers.MarkAllCollected(player, now);

        Post.DeliverWhatIsDue(player, player.StartedAt);
        // Done before the backlog is sent, so that only the parcels delivered so far are dated
        // back.
        player.Parcels.ForEach(parcel => parcel.ReceivedAt = now.AddDays(-3));
        Post.SendBacklog(player, now);
    }

    /// <summary>Today's errands and two main ones are left, so that there is something to collect.</summary>
    static void CollectAllButTheLatest(Player player, DateTimeOffset now)
    {
        var errands = new Errands(player, now);
        var latest = errands.Of(MissionCategory.main).Where(errand => errand.IsReceivable).TakeLast(2);
        // Except reads all of the latest before the loop body first runs, so marking errands
        // doesn't shift which two are left. Of six receivable main errands four are marked, and
        // another call leaves the same two unless more have become receivable.
        foreach (var errand in errands.Open.Except(latest).Where(errand => errand.IsReceivable && errand.Category != MissionCategory.daily))
            Errands.MarkReceived(errand);
    }

    /// <summary>Back from an absence, with something in every corner of the home screen.</summary>
    static void Interrupt(Player player, DateTimeOffset now)
    {
        player.ReturnedAt = now.AddDays(-1);
        player.SinceReturn[Goal.Finales] = 2;
        CollectAllButTheLatest(player, now);
        var ledger = new Ledger(player, now);
        ledger.Give(new Goods(ItemType.paid_hime, 0, 100));
        ledger.Pay(new Goods(ItemType.paid_hime, 0, 60));
        player.HasPrizeToClaim = true;
        // First throws if nobody has this English name, so renaming that person breaks the Mid
        // preset.
        player.Blocks[Townsfolk.People.First(person => person.Name.English == "Wrong Hat").Id] = now.AddDays(-5);
        player.Warnings.Add(new(now.AddDays(-2), new(
            "One of your chat messages was reported and has been hidden. Please keep the chat friendly.",
            "立ち話の発言が一件報告されたため、非表示にしました。立ち話では、ていねいな言葉づかいをお願いします。")));
    }
}
