/*
 * Defines the typed arguments and answers of the equipment dialogs. Most values are stored in the
 * Properties base under string keys, so the key is the real contract: a reader and a writer meet
 * only if they use the same one. Object references and the answers, whose names begin with Pop,
 * are plain properties outside that store. An answer starts with IsOk false, so it counts as
 * declined until the sheet sets it.
 */
namespace Korvane.Common.Equipment;

// What the sheets around one prop are opened with, and what they answer.

public sealed class CommonEquipmentMountDialogProperties : Properties
{
    /// <summary>
    /// When this is null, the dialog is described by EquipmentLevelId alone.
    /// </summary>
    public EquipmentPanel.Parameter? Parameter { get; set; }

    /// <summary>Without a parameter: the piece as it would be made at that level.</summary>
    public int EquipmentLevelId { get => Get<int>("KeyEquipmentLevelId"); set => Set("KeyEquipmentLevelId", value); }
}

public sealed class CommonEquipmentTargetMemberDialogProperties : Properties
{
    public int EquipmentId { get => Get<int>("KeyEquipmentId"); set => Set("KeyEquipmentId", value); }
}

public sealed class CommonEquipmentFragmentExchangeDialogProperties : Properties
{
    public int EquipmentId { get => Get<int>("KeyEquipmentId"); set => Set("KeyEquipmentId", value); }
}

public sealed class CommonEquipmentDismandtleDialogProperties : Properties
{
    public int PlayerEquipmentId { get => Get<int>("KeyPlayerEquipmentId"); set => Set("KeyPlayerEquipmentId", value); }
}

/// <summary>
/// Numbering starts at 1, so the second member is 2 and the enum's default value, 0, names neither.
/// </summary>
public enum EvolveDialogButtonParameterType { SetEquipment = 1, SetEquipmentWithPersonalStatus }

public sealed class CommonEquipmentEvolutionDialogProperties : Properties
{
    const string SourceKey = "KeySourcePlayerEquipmentId", TypeKey = "KeyEvolveDialogButtonParameterType";

    public int SourcePlayerEquipmentId { get => Get<int>(SourceKey); set => Set(SourceKey, value); }
    /// <summary>
    /// The key does not follow the property's name: this evolution id lies under the key that the
    /// inherit dialog uses for a player's equipment id. Changing the key on one side only would
    /// lose the value.
    /// </summary>
    public int DestinationEvolutionId { get => Get<int>("KeyDestPlayerEquipmentId"); set => Set("KeyDestPlayerEquipmentId", value); }

    public EvolveDialogButtonParameterType EvolveDialogButtonParameterType
    {
        get => Get<EvolveDialogButtonParameterType>(TypeKey);
        set => Set(TypeKey, value);
    }
}

public sealed class CommonEquipmentInheritDialogProperties : Properties
{
    public int SourcePlayerEquipmentId { get => Get<int>("KeySourcePlayerEquipmentId"); set => Set("KeySourcePlayerEquipmentId", value); }
    public int DestPlayerEquipmentId { get => Get<int>("KeyDestPlayerEquipmentId"); set => Set("KeyDestPlayerEquipmentId", value); }
    public int EquipmentTargetUnitId { get => Get<int>("KeyEquipmentTargetUnitId"); set => Set("KeyEquipmentTargetUnitId", value); }
}

/// <summary>Names the piece that is to receive sheen.</summary>
public abstract class SheenDestinationProperties : Properties
{
    const string Key = "KeyDestinationPlayerEquipmentId";

    public int DestinationPlayerEquipmentId { get => Get<int>(Key); set => Set(Key, value); }
}

public sealed class CommonEquipmentDialogUnionProperties : SheenDestinationProperties;

public sealed class CommonEquipmentDialogUnionSelectProperties : SheenDestinationProperties;

public sealed class PopCommonEquipmentDialogUnionSelectProperties : Properties
{
    public bool IsOk { get; set; }
    /// <summary>
    /// Meaningful only together with IsOk; left unset it is 0.
    /// </summary>
    public int SelectionPlayerEquipmentId { get; set; }
}

public sealed class CommonEquipmentDialogRecycleSelectProperties : SheenDestinationProperties
{
    /// <summary>
    /// The two selections have separate keys because they hold different kinds of id. Three units
    /// of item 7 stand in SelectedItemIds as 7, 7, 7, while a piece is named by its own player
    /// equipment id.
    /// </summary>
    const string PiecesKey = "KeySelectedPlayerEquipmentIds";

    /// <summary>One entry for each unit of an item.</summary>
    public int[] SelectedItemIds { get => Get<int[]>("KeySelectedItemIds", []); set => Set("KeySelectedItemIds", value); }

    /// <summary>
    /// An unset selection reads as an empty array, so callers can loop over it without a null
    /// check.
    /// </summary>
    public int[] SelectedPlayerEquipmentIds { get => Get<int[]>(PiecesKey, []); set => Set(PiecesKey, value); }
    public int EquipmentTargetUnitId { get => Get<int>("KeyEquipmentTargetUnitId"); set => Set("KeyEquipmentTargetUnitId", value); }
}

public sealed class PopCommonEquipmentDialogRecycleSelectProperties : Properties
{
    public bool IsOk { get; set; }
    /// <summary>
    /// Null until the sheet sets it, so a reader must allow for an answer without a model.
    /// </summary>
    public EquipmentAbsorptionSelectionModel? SelectionModel { get; set; }
}
