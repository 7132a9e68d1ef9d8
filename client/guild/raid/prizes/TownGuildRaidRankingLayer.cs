/*
 * Shows the guild or player damage ranking for a chosen period. Tab and period changes both lead
 * to Refresh, which draws the list if GuildRaidRankingEntity already has it and otherwise calls
 * Request, whose answer runs Refresh again. Show notes in ownIndex where the viewer's place stands
 * among the lines, for FindOwn to scroll to.
 */
namespace Korvane.Town.Guild.GuildRaid;

public enum RankingTab { Group, Personal }

/// <summary>Guilds and Skippers by their damage. Each list is fetched once a visit.</summary>
public sealed class TownGuildRaidRankingLayer : ViewLayer
{
    const string PeriodKey = "KeyPeriod";
    const int GroupRankingMax = 100;
    const int PersonalRankingMax = 300;

    public CommonUniqueDialog dialog = null!;

    /// <summary>In the order of the periods.</summary>
    public CommonPushButtonGroup periodGroup = null!;

    public RankingList list = null!;
    public CommonPushButton searchButton = null!;

    RankingTab tab;
    int ownIndex = -1;

    /// <summary>
    /// Index 0 is daily and index 1 the enum value after it; with no button selected the period is
    /// daily.
    /// </summary>
    GuildRaidRankingPeriod Period => GuildRaidRankingPeriod.daily + (periodGroup.SelectButton?.Index ?? 0);

    public void FindOwn()
    {
        if (ownIndex < 0)
            this.ShowLocalizedToast("catch.ranking.out");
        else
            list.scroll.ScrollToViewIndex(ownIndex, isFitToTop: true);
    }

    protected override void OnLayerAppearOnce()
    {
        // A restored view keeps its lists; a fresh one clears them and so fetches again.
        if (!IsRestoredView)
            EntityRepository.Clear<GuildRaidRankingEntity>();
        // The saved period is selected before its listener is added, so this does not set off a
        // Refresh. The tab listener is in place before the dialog opens, so that a tab event
        // raised on opening is heard.
        periodGroup.SelectedIndex(Properties.Get<int>(PeriodKey));
        periodGroup.OnValueChanged.AddListener(_ => Refresh());
        dialog.OnTabChanged.AddListener((index, isOpen) =>
        {
            if (!isOpen)
                return;
            tab = (RankingTab)index;
            Refresh();
        });
        this.OpenUntilClosed(dialog);
    }

    protected override void OnLayerPause() => Properties.Set(PeriodKey, periodGroup.SelectButton?.Index ?? 0);

    void Refresh()
    {
        var (known, period) = (GuildRaidRankingEntity.GetOrRegister(), Period);
        if (tab == RankingTab.Group && known.Group[period] is { } guilds)
            Show([.. guilds.rankings.Select(LineOf)], guilds.info.ToLine());
        else if (tab == RankingTab.Personal && known.Personal[period] is { } players)
            Show([.. players.rankings.Select(player => player.ToLine())], players.info.ToLine());
        else
            Request((int)period);
    }

    // The last list goes, so that it does not stand under another's name if no answer comes.
    void Request(int period)
    {
        list.Node.SetActive(false);
        // Without this, FindOwn could scroll by an index that belongs to the list just hidden.
        ownIndex = -1;
        if (tab == RankingTab.Group)
        {
            var guilds = new GuildRaidRankingGuildListRequest { ranking_period = period, from_rank = 1, to_rank = GroupRankingMax };
            // The answer itself is ignored: Refresh reads the entity, which must hold the list by
            // then, or another request would follow.
            this.Send(guilds, _ => Refresh());
        }
        else
        {
            var players = new GuildRaidRankingPlayerListRequest { ranking_period = period, from_rank = 1, to_rank = PersonalRankingMax };
            this.Send(players, _ => Refresh());
        }
    }

    RankingLine LineOf(GuildRaidGuildRankingEntity guild) => guild.ToLine() with
    {
        OnDetail = () => this.Send(new GuildDetailRequest { guild_id = guild.guild_id }, detail =>
            ViewDirector.Push("TownGuildInformationDialog", new GuildInformationProperties { GuildDetail = detail })),
    };

    void Show(RankingLine[] lines, RankingLine own)
    {
        list.Show(lines, own);
        list.scroll.ScrollToTop();
        // Gives -1 when the viewer's place is not among the fetched lines, such as place 250 when
        // 100 guilds were asked for.
        ownIndex = Array.FindIndex(lines, line => line.Place == own.Place);
        searchButton.SetColor(ownIndex >= 0);
    }
}
