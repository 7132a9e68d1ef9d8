/*
 * Lists the contest's bonus units in rows, with the period, the HP and attack advantages and a
 * badge on the edit button. UpdateTab cuts the units into rows and gives the scroll their sizes,
 * and the cells then read models by index. The badge is also refreshed on its own when a deck is
 * updated or a unit opened.
 */
namespace Korvane.Town.LimitedBonus;

/// <summary>The units that earn more ranking points this week, by how much more.</summary>
public sealed class PvpExTab : TabBase
{
    /// <summary>
    /// Added to the week's Tuesday, while EndTime is added to its Sunday, so the period is several
    /// days long although its end has the earlier clock time.
    /// </summary>
    static readonly TimeSpan StartTime = new(23, 0, 0);
    static readonly TimeSpan EndTime = new(20, 59, 59);

    public CommonPushButton editButton = null!;
    public CommonBadge editBadge = null!;
    public Text periodText = null!;
    public Text hpBonusText = null!;
    public Text attackBonusText = null!;
    public InfiniteGridScroll scroll = null!;
    public Vector2 cellSizeWithTitle;
    public Vector2 cellSizeNoTitle;
    public int maxCellOfLine = 8;
    public Node goEmpty = null!;

    BonusPvpExRankingPtModel[] models = [];

    /// <summary>From Tuesday night to Sunday evening of the game's week.</summary>
    public static (DateTime Start, DateTime End) Period =>
        (DayOfWeekType.tuesday.ToWeekDate(GameDay.Today) + StartTime, DayOfWeekType.sunday.ToWeekDate(GameDay.Today) + EndTime);

    /// <summary>
    /// May be null; the tab then shows zeros and the empty state, and the badge stays off.
    /// </summary>
    static PvpExEntity? Contest => EntityRepository.GetOrNull<PvpExEntity>();

    public override void UpdateTab()
    {
        UpdateEditBadge();
        periodText.Format(Period.Start, Period.End);
        hpBonusText.Set(Contest?.AdvantageHpValue ?? 0);
        attackBonusText.Set(Contest?.AdvantageAttackValue ?? 0);
        models = BonusPvpExRankingPtModel.RowsOf(Contest?.PointBonusUnits ?? [], maxCellOfLine);
        // One size for each model in the same order, or cells and rows would not fit. With 8 in a
        // line, 10 units of one bonus give a titled row of 8 and an untitled one of 2.
        scroll.Settings.AsVariableScrollSize()!.Setup(models.Select(model => model.HasTitle ? cellSizeWithTitle : cellSizeNoTitle));
        scroll.ScrollToTop();
        goEmpty.SetActive(models is []);
    }

    protected override void OnCreated()
    {
        editButton.OnClickUp.AddListener(() => ViewDirector.Current.Push("TownMemberPartySelect",
            new TownMemberPartySelectProperties { GameMode = GameMode.pvp_ex_attack, EnableBonusMarker = true }));
        scroll.Fill<BonusPvpExRankingPtCell>(cell => cell.Setup(models[cell.Index]));
        Broker.Default.Subscribe<UpdatedDeckMessage>(_ => UpdateEditBadge()).AddTo(this);
        Broker.Default.Subscribe<UnitOpenedMessage>(_ => UpdateEditBadge()).AddTo(this);
    }

    /// <summary>
    /// All three must hold: the mode is unlocked, a deck for it exists and the contest asks for the
    /// badge. A missing contest counts as no.
    /// </summary>
    void UpdateEditBadge() => editBadge.SetActive(!PlayerRankBonusType.unlock_pvp_ex.IsLocked()
        && EntityRepository.Get<DeckEntity>()?.GetDeck(GameMode.pvp_ex_attack) is { } deck && Contest?.IsBadge(deck) == true);
}
