/*
 * Lists the bonuses from Friendships on one tab for weapon types and one for units. On first
 * appearance it picks whose ranks to count, builds both sets of rows and connects the dialog to
 * the grid. A change of tab then only switches which set Rows returns.
 */
namespace Korvane.Town.Archive;

/// <summary>What Friendships give, by weapon type and for the units that the caller names.</summary>
public sealed class TownArchiveCharacterRankBonusDialogLayer : ViewLayer<ArchiveCharacterRankBonusProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;

    CharacterRankBonusModel[] weaponBonusModels = [];
    CharacterRankBonusModel[] unitBonusModels = [];

    public CharacterRankBonusModel[] Rows =>
        dialog.ViewTabIndex == (int)ArchiveCharacterRankBonusTabType.UnitBonus ? unitBonusModels : weaponBonusModels;

    protected override void OnLayerAppearOnce()
    {
        // Gathers the flat list into one ArchiveCharacterRank per character; it stays null if the
        // caller gave no list.
        var others = Properties.OtherPlayerCharacterRanks?.GroupBy(rank => rank.character_id)
            .ToDictionary(ranks => ranks.Key, ranks => new ArchiveCharacterRank(ranks.Key, [.. ranks]));
        // For another player, a character missing from their list counts as having no ranks, and
        // the own data is not consulted.
        Func<int, ArchiveCharacterRank?> ranksOf = others is null
            ? EntityRepository.Get<ArchiveEntity>().GetCharacterRank
            : id => others.GetValueOrDefault(id);
        weaponBonusModels = [.. Enum.GetValues<WeaponType>().Select(weapon => CharacterRankBonusModel.Of(weapon, ranksOf))];
        unitBonusModels = [.. (Properties.SubUnitIds ?? [])
            .Select(id => MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(id)).OfType<SubUnitData>()
            .Select(unit => CharacterRankBonusModel.Of(unit, ranksOf))];

        // Filling and listeners come before Open, as the grid gets its row count only in the tab
        // handler.
        scroll.Fill<CharacterRankBonusCell>(cell => cell.Setup(Rows[cell.Index]));
        dialog.OnClosed.AddListener(() => CloseView());
        dialog.OnTabChanged.AddListener((_, _) =>
        {
            scroll.Setup(Rows.Length);
            scroll.ScrollToTop();
        });
        dialog.SetTabGroupActive(unitBonusModels.Length > 0);
        // Without unit rows the requested tab is ignored and the dialog starts on weapons.
        dialog.Open(new() { StartTabIndex = unitBonusModels.Length > 0 ? (int)Properties.TabType : 0 });
    }
}
