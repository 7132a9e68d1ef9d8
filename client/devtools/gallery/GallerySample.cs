/*
 * On start it walks the components on its own node and passes each to three switches over the
 * widget's type: things, persons and facts. The first case that matches sets the widget up from
 * the public fields and the game data; a component that matches none is passed over. The fields
 * change their meaning with the case that reads them: count may be a quantity, the id of a frame
 * or an index.
 */
namespace Pellox.Development;

/// <summary>Fills the widget on its object from the game data, which needs no signed-in player.</summary>
public sealed class GallerySample : Component
{
    /// <summary>Of the row that the widget shows: an avatar, an item, a skill level and so on.</summary>
    public int id;

    public ItemType type = ItemType.consumable_item;
    public int count;
    /// <summary>
    /// Picks a variant of the widget: the overlay of a thumbnail, an avatar in place of an item in
    /// a list cell, or the break mode of a large mask.
    /// </summary>
    public bool flag;
    public AvatarLargeMask.FaceType mood;
    public EquipmentGradeType grade = EquipmentGradeType.b_grade;
    public AuraEffectColorType sheen;
    public CommonLock.LockType condition;
    /// <summary>
    /// The texture of a banner, but the skin id of a large mask.
    /// </summary>
    public string path = "";

    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>
    /// Looked up anew at each use. The cases that read it need id to be a sub-unit with a first
    /// avatar; others look the same id up in other tables.
    /// </summary>
    SubUnitAvatarData Avatar => Tables.SubUnit.FirstOrDefault(id)!.FirstAvatar!;

    protected override void OnStart()
    {
        // The copy keeps the loop to the components present at the start, even if a setup adds or
        // removes some.
        foreach (var widget in Node.Components.ToArray())
        {
            ShowThing(widget);
            ShowPerson(widget);
            ShowFact(widget);
        }
    }

    void ShowThing(Component widget)
    {
        switch (widget)
        {
            case CommonItemTypeThumbnail thing:
                thing.Setup(type, id, count, roundQuantity: true);
                thing.SetEnableOverlay(flag);
                break;
            // The guard also fetches the row: with an id that is not in the equipment table, the
            // case does not match and the widget stays as it is.
            case CommonEquipmentThumbnail prop when Tables.Equipment.FirstOrDefault(id) is { } row:
                prop.Set(row.ThumbnailId, grade, row.EquipmentType, row.EquipableUnitType, count, sheen);
                break;
            case CommonItemListCell line:
                // With flag the cell gets the id of the avatar, not that of the sub-unit; without
                // it, the item that type, id and count describe.
                line.Setup(flag ? new(Avatar.Id, talentType: 0) : new(type, id, count));
                break;
            case CommonPointRewardCell prizes:
                IReward[] rewards = [new Reward(ItemType.money, 0, count), new Reward(ItemType.free_hime, 0, 30), new Reward(type, id, 1)];
                prizes.Setup(new CommonPointRewardCellModel(rewards, count, flag ? count : 0));
                break;
            case CommonBanner poster:
                poster.SetupTextureLoader(path);
                poster.SetupRemainingTime(ServerDateTime.Now.AddHours(80));
                poster.SetupItemInfo(type, id, count);
                break;
            case CommonPriceLarge price:
                price.Setup(type, id, count, flag);
                break;
            case CommonSalesPeriod period:
                period.Setup(ServerDateTime.Now, ServerDateTime.Now.AddDays(9));
                break;
            case CommonLock tag:
                tag.Setup(condition, count);
                break;
            case MultiPvpSiteDetailRewardThumbnail reward:
                reward.SetupForUnknown();
                break;
            case MissionGuide guide:
                // Here count is an index and has to lie within stageSettings.
                guide.Show(guide.stageSettings[count]);
                guide.opacityGroup.Alpha = 1;
                break;
        }
    }

    void ShowPerson(Component widget)
    {
        switch (widget)
        {
            // Stands before the case without a guard, which would otherwise take the large masks
            // with flag as well.
            case AvatarLargeMask portrait when flag:
                portrait.SetupBreakMode(id);
                break;
            case AvatarLargeMask portrait:
                portrait.Setup(id, faceType: mood, skinId: path);
                break;
            case CommonUnitSkeleton figure:
                figure.Setup(id);
                break;
            case AvatarThumbnailName face:
                face.Setup(new AvatarThumbnailCellModel(Avatar, isInteractable: false));
                // The sign of count carries a second meaning: -3 passes on 3 and makes the cell
                // not interactable.
                face.cell.Setup(Avatar, isInteractable: count >= 0, flag ? TeamType.Support : TeamType.Front, Math.Abs(count), flag);
                break;
            case AvatarThumbnailMinimum face:
                face.Setup(new(id, flag));
                break;
            case CharacterThumbnail face:
                // An id of 0 asks for the All kind and not for one character. An id without a row
                // gets an empty name.
                var kind = id == 0 ? CharacterThumbnailCellModel.ThumbnailType.All : CharacterThumbnailCellModel.ThumbnailType.Character;
                face.Setup(id, Tables.Character.FirstOrDefault(id)?.Name ?? "", flag, kind);
                break;
            case CommonMemberProfile header:
                header.Setup(Avatar, count);
                break;
            case CommonUnitProfile header:
                header.Setup(Tables.ProduceNpc.FirstOrDefault(id)!);
                break;
            case CommonUnitTagWindow tags:
                // The avatar has to have a wearable sub-unit, both here and for the profile sheet
                // below.
                tags.Setup(Avatar.WearableSubUnit!.Tags);
                break;
            case CommonProfileInformation sheet:
                sheet.Setup(Avatar.WearableSubUnit!);
                break;
            case ProfileThumbnail player:
                player.SetupIconById(id);
                player.SetupIconFrameById(count);
                break;
            case ProfileThumbnailNamedCell mate:
                mate.Setup(new() { name = Avatar.Name, profile_icon_id = id, profile_icon_frame_id = 1, rank = count, role = 1 });
                break;
            case AvatarFragmentFrame frame:
                frame.Setup(Avatar.Id);
                break;
            case ProfileEmblem emblem:
                emblem.SetupById(id);
                break;
            case GuildThumbnail crest:
                crest.SetupIcon(id, count);
                break;
            case CommonRankingEmblem place:
                place.Setup(count);
                break;
        }
    }

    void ShowFact(Component widget)
    {
        switch (widget)
        {
            case SkillLevelIcon skill:
                // Ids above 1000 count as battle skills and the rest as passive ones, the same
                // border that the member skill row below uses to choose its table.
                skill.Setup(id > 1000 ? SkillIcon.Type.Battle : SkillIcon.Type.Passive, id, flag, id > 1000, count > 0, count);
                break;
            case MemberSkillCell row:
                // So 1001 is looked up in BattleSkillLevel and 1000 in LinkSkillSubUnit, and the
                // chosen table has to hold the row.
                var model = id > 1000
                    ? new MemberSkillCellModel(Tables.BattleSkillLevel.FirstOrDefault(id)!, skillGroupId: 1)
                    : new MemberSkillCellModel(Tables.LinkSkillSubUnit.FirstOrDefault(id)!);
                // The lock has to be in the model before row.Setup receives it.
                if (flag)
                    model.SetLockSetting(condition, count, isLockSkillIcon: true);
                row.Setup(model);
                break;
            case CommonBattleParameter line:
                line.Setup(count, flag ? 0 : 12, 29.4f, flag);
                break;
            case CommonStatus status:
                // The float factors keep the fractions: a count of 5 passes on 2.5 and 2, where
                // whole-number division by 2 would give 2 for the first.
                status.Setup(UnitType.strength, new() { min_attack = 688, max_attack = 912 }, count, [count / 2f, count * 0.4f]);
                break;
            case CommonTitleParameterSet set:
                // Shows the first count parameter types, with values that grow by the square of
                // the index: 0, 412, 1648, 3708.
                set.Setup(Enum.GetValues<UnitParameterType>().Take(count)
                    .Select((name, index) => new CommonParameter.Parameter(name.ToName(), 412 * index * index)));
                break;
        }
    }
}
