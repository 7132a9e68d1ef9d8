namespace Korvane.Services;

/// <summary>What one player has done at one audition.</summary>
public sealed class AuditionCard
{
    /// <summary>How often a button was pressed, or a step taken.</summary>
    public int Plays { get; set; }

    public int Lineup { get; set; } = 1;

    /// <summary>Calls towards the tiers, which count until <see cref="CountsUntil"/>.</summary>
    public int TierCalls { get; set; }

    public DateTimeOffset CountsUntil { get; set; }
}

/// <summary>One line of a history.</summary>
public sealed record Drawn(
    DateTimeOffset At, string NameKey, Goods Goods, GachaAppearanceSourceType Source = GachaAppearanceSourceType.normal)
{
    const int Kept = 100;

    /// <summary>A history has the newest first.</summary>
    public void NoteIn(List<Drawn> history)
    {
        history.Insert(0, this);
        if (history.Count > Kept)
            history.RemoveAt(Kept);
    }
}

sealed partial class Player
{
    public Dictionary<int, AuditionCard> AuditionCards { get; init; } = [];
    public List<Drawn> AuditionHistory { get; init; } = [];

    internal AuditionCard CardOf(Audition audition, DateTimeOffset now)
    {
        var cards = audition.IsSeasonal ? Season.AuditionCards : AuditionCards;
        if (!cards.TryGetValue(audition.Id, out var card))
            card = cards[audition.Id] = new();
        if (audition.Tiers is [_, ..] && now >= card.CountsUntil)
            (card.TierCalls, card.CountsUntil) = (0, GachaTerm.NextWeek(now));
        return card;
    }

    internal bool HasGratis(Offer offer) => offer.Gratis != Gratis.None && !Today.GratisOfferIds.Contains(offer.Id);
}

sealed partial class Season
{
    public Dictionary<int, AuditionCard> AuditionCards { get; init; } = [];
}

sealed partial class Today
{
    public HashSet<int> GratisOfferIds { get; init; } = [];
}
