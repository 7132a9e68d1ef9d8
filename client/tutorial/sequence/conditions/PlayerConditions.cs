/*
 * Tests what the player owns, has finished or has set up, mostly by reading entities afresh each
 * time the manager checks. An entity that is not there yet makes its test false. Apart from the
 * guild's condition, none of these asks for a check itself; they are read when a view change or
 * another message brings one.
 */
using Korvane.Town.Guild;

namespace Korvane.Tutorial.Sequences.Conditions;

// What the player has, and has done.
public sealed class PlayerRank : BaseCondition
{
    public int rank;

    /// <summary>
    /// Without an entity the left side is null, and a comparison of null with &gt;= is false, even
    /// for rank 0.
    /// </summary>
    public override bool IsMeetCondition() => EntityRepository.GetOrNull<PlayerEntity>()?.Player.rank >= rank;
}

public sealed class OtherTutorialCompleted : BaseCondition
{
    public List<TutorialAfterSignupType> tutorialTypes = [];

    /// <summary>
    /// An empty list holds at once. Otherwise a single unfinished type is enough to fail.
    /// </summary>
    public override bool IsMeetCondition() => tutorialTypes.TrueForAll(TutorialSequenceManager.IsFinished);
}

/// <summary>The player has been left alone for a while, so that several new ranks do not bring one guided walk after another.</summary>
public sealed class HasRested : BaseCondition
{
    public float seconds = 90;

    /// <summary>Whoever has found the way there unaided is told at once.</summary>
    public string exceptOn = "";

    /// <summary>
    /// Holds if no sequence has ended yet. With 90 seconds and an end at 100, it fails at 150 and
    /// holds from 190 on. The passing of time asks for no check, so the sequence begins at the next
    /// one that comes for another reason.
    /// </summary>
    public override bool IsMeetCondition() => TopView?.Name == exceptOn
        || ComponentLocator.Get<TutorialSequenceManager>().LastEndedAt is not { } end || Time.Unscaled - end >= seconds;
}

public sealed class HasItem : BaseCondition
{
    public ItemType itemType;
    public int itemId;
    public bool isHeld = true;

    /// <summary>
    /// The comparison with 0 is made first, then matched with isHeld: owning 3 gives true, which
    /// meets isHeld = true, and owning none meets isHeld = false.
    /// </summary>
    public override bool IsMeetCondition() => itemType.ToPossession(itemId) > 0 == isHeld;
}

public sealed class IsSubUnitSetToDeck : BaseCondition
{
    public override bool IsMeetCondition() => EntityRepository.GetOrNull<DeckEntity>()?.ProduceDeck is { SubUnits.Count: > 0 };
}

public sealed class IsSomebodyLeftOut : BaseCondition
{
    public bool isLeftOut = true;

    /// <summary>
    /// Without an entity this is null, which equals neither true nor false, so the condition fails
    /// for both settings of isLeftOut.
    /// </summary>
    public override bool IsMeetCondition() => EntityRepository.GetOrNull<DeckEntity>()?.IsSomebodyLeftOut == isLeftOut;
}

public sealed class IsFirstUnitEquippedWithCustomizableWeapon : BaseCondition
{
    /// <summary>
    /// Looks at the first sub-unit alone. The list pattern fails on a missing or empty list, so
    /// nothing is indexed out of range.
    /// </summary>
    public override bool IsMeetCondition() => EntityRepository.GetOrNull<DeckEntity>()?.ProduceDeck?.SubUnits is [var first, ..]
        && first.GetEquipment(TutorialUtility.StartEquipmentIndex) is { IsEmpty: false, Equipment.Customizable: true };
}

/// <summary>Nothing in the game opens in this way, so it keeps a sequence from ever playing.</summary>
public sealed class HasOpenableMemoriaFragment : BaseCondition
{
    public override bool IsMeetCondition() => false;
}

public sealed class GuildStatus : BaseCondition
{
    public bool isJoin;

    public override bool IsMeetCondition() => EntityRepository.GetOrNull<GuildEntity>()?.IsGuildJoined == isJoin;

    protected override void Initialize() => On<UpdateGuildEntityMessage>(_ => Trigger());
}

public sealed class CanFlowerStandEnhance : BaseCondition
{
    /// <summary>
    /// A guild layer that is not in the scene counts as not greeting, so only a greeting in
    /// progress holds this back.
    /// </summary>
    public override bool IsMeetCondition() =>
        EntityRepository.GetOrNull<GuildFlowerStandEntity>() is { CanEnhance: true, IsLevelUp: false }
        && Scenes.Find<TownGuildTopLayer>() is not { IsGreeting: true };
}

public sealed class IsBackstageSlotAssigned : BaseCondition
{
    public bool isSlotAssigned;

    public override bool IsMeetCondition() => EntityRepository.GetOrNull<BackstageEntity>()?.IsSlotAssigned == isSlotAssigned;
}

public sealed class GvgVessaServerInternalStatus : BaseCondition
{
    public GvgServerInternalStatus status;

    public override bool IsMeetCondition() => EntityRepository.GetOrNull<GvgEntity>()?.InternalStatus == status;
}

public sealed class CanGvgEntryGuildRole : BaseCondition
{
    public override bool IsMeetCondition() => EntityRepository.GetOrNull<GvgEntity>() is { CanEntryGuildRole: true };
}
