using Korvane.Services;
using Thandry.Services.Network;

namespace Korvane.Tests;

/// <summary>
/// Somebody who plays every morning and evening, with a plan and without money. They know what the client knows and send what its screens
/// send; the saved game is closed to them.
/// </summary>
public abstract partial class ScriptedPlayer : PlayerTest
{
    static readonly TimeSpan Morning = TimeSpan.FromHours(9), Evening = TimeSpan.FromHours(19.5);

    protected List<PlayedDay> Days { get; } = [];

    /// <summary>The features that have brought goods or Presence, each with the day on which it first did.</summary>
    protected Dictionary<Feature, int> FirstPaid { get; } = [];

    static MasterDataManager Tables => MasterDataManager.Current;
    static Deck Cast => EntityRepository.Get<DeckEntity>().ProduceDeck!;
    static int ClearedScene => EntityRepository.Get<ProduceEntity>().ClearedMaxStageNumber;

    PlayedDay Today => Days[^1];

    /// <summary>The first day begins with the sign-up, a quarter of an hour before the evening's visit.</summary>
    protected void PlayADay()
    {
        Days.Add(new(Days.Count + 1));
        WaitUntil(Today.Number == 1 ? Evening - TimeSpan.FromMinutes(15) : Morning);
        if (Today.Number == 1)
            SignUp("Every Day");
        SignIn();
        VisitInTheMorning();
        WaitUntil(Evening);
        VisitInTheEvening();
        (Today.Scene, Today.Rank, Today.Presence, Today.Performers) = (ClearedScene, Me.rank, Cast.TotalBattlePoint, Units.Count);
    }

    void VisitInTheMorning()
    {
        Ask(new ArchiveIndexRequest());
        Ask(new ChatCheckNewMessageRequest());
        CollectTheShows();
        CollectAtHome();
        PlayMarathons();
        GoShopping();
        SingADuet();
        Grow();
        PlayFinales();
        CollectErrands();
        HoldAuditions();
        Grow();
        VisitTheGuild();
        ChooseTheScene();
    }

    void VisitInTheEvening()
    {
        CollectTheShows();
        PlayFinales();
        SkipTheFinalesLeft();
        PlayTheEvents();
        PlayTheContests();
        SeeFriends();
        Busk();
        CollectErrands();
        CollectAtHome();
        HoldAuditions();
        Grow();
        ChooseTheScene();
        // The others have played on since the morning, and a new rank may have opened the Big Catch.
        if (Guild.IsGuildJoined)
            Ask(new GuildInfoRequest());
    }

    /// <summary>Does something in a feature, and notes whether the player has more of anything for it.</summary>
    void Use(Feature feature, Action deed)
    {
        var before = Holdings();
        deed();
        var after = Holdings();
        if (before.Zip(after).Any(amount => amount.Second > amount.First))
            FirstPaid.TryAdd(feature, Today.Number);
        Today.LowestHolding = Math.Min(Today.LowestHolding, after.Min());
    }

    /// <summary>A request that is made for its own sake: one of the day's things to do.</summary>
    TResponse Do<TRequest, TResponse>(Feature feature, IRequest<TRequest, TResponse> request)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : IResponse<TRequest, TResponse>
    {
        TResponse? response = default;
        Use(feature, () => response = Ask(request));
        Today.Deeds.Add(feature);
        return response!;
    }

    void WaitUntil(TimeSpan timeOfDay)
    {
        var wait = timeOfDay - Services.Clock.Now.TimeOfDay;
        Wait(wait < TimeSpan.Zero ? wait + TimeSpan.FromDays(1) : wait);
    }

    /// <summary>How much the player holds of everything that can be counted.</summary>
    static long[] Holdings() =>
    [
        .. new[] { ItemType.money, ItemType.hime, ItemType.oshi, ItemType.export_hime, ItemType.remake_point }
            .Select(type => type.ToPossession()),
        .. Tables.ConsumableItem.Select(item => Quantity(item.Id)),
        .. Tables.Medal.Select(medal => ItemType.medal.ToPossession(medal.Id)),
        .. Tables.SubUnit.Select(unit => Stubs(unit.Id)),
        Props.Equipments.Count,
        Units.Sum(unit => unit.character.total_battle_point),
        Units.Sum(unit => unit.SubUnitAvatar!.Index + unit.character.breakthrough),
    ];

    static long Stubs(int unitId) => ItemType.sub_unit_fragment.ToPossession(unitId);

    static int ItemFor(ConsumableItemEffectType effect) => Tables.ConsumableItem.First(item => item.EffectType == effect).Id;

    static ItemEntity Purse(ItemType type, int id = 0) => new Goods(type, id, type.ToPossession(id)).ToRecord();
}
