namespace Korvane.Services;

/// <summary>
/// The deeds of a newcomer's first day, with dice of their own. They are recorded for the client, which shows them before there is a
/// player; and done once more at the sign-up, so that the player owns what they were shown.
/// </summary>
sealed class FirstDay
{
    const int Seed = 8;

    readonly Call call;

    /// <summary>Arrives with the first performer on the stage, and the stubs of two more.</summary>
    public FirstDay(Call caller, LanguageType language, string playerId)
    {
        Presets.Arrive(caller, language, playerId);
        call = new()
        {
            Game = caller.Game, Devices = caller.Devices, Now = caller.Now, DeviceId = caller.DeviceId, WorldId = caller.WorldId,
            Services = caller.Services, Dice = new(Seed),
        };

        Player.Lineups[1] = Lineup.Blank(1, language);
        foreach (var row in Tables.InitialEquipments)
            Player.Keep(Props.Make(Tables.Equipment.Row(row.EquipmentId), level: 1, row.GradeType, call.Dice));
        foreach (var stubs in Stubs.Where(row => row.SetNumber == 0))
            Troupes.Invite(call.Ledger, stubs.ItemId, call.Dice);
        FillCast();
    }

    public Player Player => call.Player;

    public static IEnumerable<int> JoinerIds => Stubs.Where(row => row.SetNumber > 0).Select(row => row.ItemId);

    static IEnumerable<InitialItemsData> Stubs =>
        Tables.InitialItems.Where(row => row.ItemType == ItemType.sub_unit_fragment).OrderBy(row => row.SetNumber);

    public static Player PlayThrough(Call call, LanguageType language)
    {
        var day = new FirstDay(call, language, Guid.NewGuid().ToString());
        day.LayOutProps();
        foreach (var unitId in JoinerIds)
            day.Ask(new UnitOpenUnitRequest { unit_id = unitId });
        day.FillCast();
        day.PlayShow();
        day.PlayFinale();
        day.HandOverFirstWeapon();
        day.PolishFirstWeapon();

        // As after any first win, the shows move on to the scene that it has opened.
        day.Player.Show = new() { StageId = day.Player.ClearedScene + 1, StartedAt = call.Now, EndsAt = call.Now, IsRewarded = true };
        return day.Player;
    }

    /// <summary>The answer of the real handler, as JSON.</summary>
    public byte[] Ask(IRequest request)
    {
        call.Ledger.TakeChanges();
        return Routes.Find(request.GetPath)!.Run(RecordJson.Inert.WriteBytes(request), call);
    }

    /// <summary>Everybody, in the order in which they came.</summary>
    public void FillCast() => Player.Troupe.ConvertAll(performer => performer.Id).CopyTo(Player.Lineups[1].Places);

    public (BattleBattleResult Log, ProduceReward Reward) PlayShow()
    {
        call.Ledger.TakeChanges();
        var scene = new Scene(call.Ledger, new(Seed), Player.CurrentScene);
        var log = scene.Play(Seed);
        return (log, scene.Reward(Scene.IsWin(log)));
    }

    public ProduceBossStartResponse PlayFinale() => FinaleHandlers.Start(new() { stage_id = Player.CurrentScene.Id }, call);

    public void HandOverFirstWeapon() => HandOver(Player.Troupe[0], slotIndex: 0);

    public void PolishFirstWeapon()
    {
        WornBy(Player.Troupe[0], slotIndex: 0)!.PolishTo(1);
        Player.Count(Goal.Polishes);
    }

    /// <summary>
    /// For those who join next, under the ids that they will get. Empty-handed the three would lose; dressed only for the show, they would
    /// go on stage with more Presence than the cast has shown.
    /// </summary>
    public void LayOutProps() =>
        HandOutProps([.. JoinerIds.Select((unitId, index) => Performer.Newcomer(Player.LastId + 1 + index, unitId, call.Now))]);

    public void HandOutProps(IEnumerable<Performer> performers)
    {
        foreach (var performer in performers)
        {
            foreach (var (index, _) in performer.Slots.Index())
                HandOver(performer, index);
        }
    }

    EquipmentEquipment? WornBy(Performer performer, int slotIndex) =>
        Player.Props.FirstOrDefault(prop => prop.player_sub_unit_id == performer.Id && prop.equipped_index == slotIndex + 1);

    void HandOver(Performer performer, int slotIndex)
    {
        var slot = performer.Slots[slotIndex];
        var spare = Player.Props.FirstOrDefault(prop => prop.player_sub_unit_id == 0 && Props.Suits(prop.Kind, performer, slot));
        if (spare is not null && WornBy(performer, slotIndex) is null)
            (spare.player_sub_unit_id, spare.equipped_index) = (performer.Id, slotIndex + 1);
    }
}
