/*
 * Shows one side's guild, current team, win run and vigour. Between shows ShowFirstInLine puts up
 * the next team. For a show, EnterBattle puts up the fighting team as it was before, and
 * ShowOutcome then animates the result, so they must be called in that order. Setup fixes the win
 * limit, and each number the combo counter reports moves the gauge through ShowVigour.
 */
namespace Pellox.Town.Live.Gvg;

/// <summary>One side of a site: its guild, the team that is on the boards, its run of wins and how tired that has made it.</summary>
public sealed class BattleStatusTeam : Component
{
    public bool isAttacker;
    public Text guildNameText = null!;
    public Text userNameText = null!;
    public Text teamCountText = null!;
    public Text totalPowerText = null!;
    public CommonPushButton detailButton = null!;
    public CommonPushButton memberSelectButton = null!;
    public CommonPushButton staminaInformationButton = null!;
    public BattleStatusComboCounter comboCounter = null!;
    public Gauge debuffGauge = null!;

    /// <summary>At or below this share of vigour the panel holds the state "tired".</summary>
    public float smallThreshold = .3f;

    public Tween avatarIn = null!;
    [Below] public List<TeamAvatarThumbnail> thumbnails = [];

    int winLimit;
    int voiceCharacterId;

    /// <summary>0 while no team is shown.</summary>
    public int StackId { get; private set; }

    public void SetGuild(int guildId, bool canStack)
    {
        guildNameText.Value = GvgUtility.GuildName(guildId) ?? LocalizationText.Get("TownGvgEmptyGuildName");
        Node.SetState("own", GvgUtility.IsOwn(guildId));
        memberSelectButton.Node.SetActive(canStack && GvgUtility.IsOwn(guildId));
    }

    public void ShowCount(GvgBattleStatus side) => teamCountText.Set(side.StackCount);

    /// <summary>The team that plays next: the one that played last if it is still there.</summary>
    public void ShowFirstInLine(GvgBattleStatus side, bool isAnimation)
    {
        // Comes before the early return, so the count is right even when the same team stays.
        ShowCount(side);
        detailButton.IsInteractable = true;
        var first = side.DeckList.Count > 0 ? side.DeckList[0] : null;
        // False for an empty line too, since a missing id never equals a number.
        var hasPlayed = first?.StackId == side.StackId;
        // An animated call leaves an unchanged team alone, and also an empty side that stays
        // empty. Without animation the panel is always redrawn.
        if (isAnimation && StackId == (first?.StackId ?? 0))
            return;
        // A team that has played is taken from the side's own units, and its run is kept; a fresh
        // one comes from the line and starts at 0.
        Setup(first?.StackId ?? 0, first?.PlayerName ?? "", hasPlayed ? side.Units : first?.Units ?? [], isAnimation);
        thumbnails.ForEach(thumbnail => thumbnail.SetCurrentStatus(isAnimation: false));
        comboCounter.Set(hasPlayed ? side.ConsecutiveWins : 0);
    }

    /// <summary>Shows the team as it was before its latest show, and answers who leads it.</summary>
    public GvgUnit? EnterBattle(GvgBattleStatus side)
    {
        // Must be worked out before Setup, which overwrites StackId.
        var isNew = StackId != side.StackId;
        Setup(side.StackId, side.PlayerName, side.Units, isNew);
        if (isNew)
        {
            thumbnails.ForEach(thumbnail => thumbnail.SetDefaultStatus());
            // Lets ShowOutcome count up from 0 for a new team, while a team that stays goes on
            // from its shown run.
            comboCounter.Set(0);
        }
        // The leader is the first unit that was still alive before the show, not simply the first
        // in the array.
        var leader = Array.Find(side.Units, unit => unit.BeforeIsAlive);
        voiceCharacterId = leader?.CharacterId ?? 0;
        return leader;
    }

    public void ShowOutcome(GvgBattleStatus side)
    {
        ShowCount(side);
        thumbnails.ForEach(thumbnail => thumbnail.SetCurrentStatus(isAnimation: true));
        comboCounter.CountUpTo(side.ConsecutiveWins, voiceCharacterId);
    }

    protected override void OnCreated()
    {
        comboCounter.Counted.AddListener(ShowVigour);
        staminaInformationButton.OnClickUp.AddListener(() => Broker.Default.Publish(new ActiveDirectTextSettingTooltipMessage(
            staminaInformationButton.Node, LocalizationText.Get("war.vigour"), LocalizationText.Get("war.vigour.about"))));
        detailButton.IsInteractable = false;
        teamCountText.Set(0);
        Setup(0, "", [], isAnimation: false);
    }

    void Setup(int stackId, string playerName, GvgUnit[] units, bool isAnimation)
    {
        var isFavorite = units.Any(unit => unit.IsBonus);
        var side = isAttacker ? GvgAttackerOrDefenderType.attacker : GvgAttackerOrDefenderType.defender;
        (StackId, userNameText.Value) = (stackId, playerName);
        // The highest limit among the rows for this side and bonus state, or 0 if no row matches.
        // It has to be set before the counter is, because ShowVigour divides by it.
        winLimit = MasterDataManager.Current.GvgDebuff.Where(row => row.FavoriteFlag == isFavorite && row.AttackerOrDefenderType == side)
            .Select(row => row.ConsecutiveWinsLimit).DefaultIfEmpty().Max();
        totalPowerText.Set(units.Sum(unit => unit.TotalBattlePoint));
        Node.SetState("empty", stackId == 0);
        thumbnails.Deal(units, (thumbnail, unit) => thumbnail.Setup(unit));
        if (isAnimation)
            avatarIn.PlayAnimation();
    }

    void ShowVigour(int wins)
    {
        // With a limit of 20, 5 wins leave .75, and 15 leave .25, which is tired at the default
        // threshold. A limit of 0 is kept out of the division.
        debuffGauge.Value = winLimit == 0 ? 0 : (winLimit - wins) / (float)winLimit;
        Node.SetState("tired", debuffGauge.Value <= smallThreshold);
    }
}
