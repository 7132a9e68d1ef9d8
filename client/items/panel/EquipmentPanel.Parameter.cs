namespace Korvane.Common.Equipment;

public enum SetStatusDisplayType { DisplayBasedOnPlayerSetCount, DisplayInDisabledColor, HideSetCountAndDisplayInDisabledColor }

public sealed partial class EquipmentPanel
{
    /// <summary>Which piece to show, and how to reckon and colour its numbers.</summary>
    public sealed class Parameter
    {
        /// <param name="isShowUse">Counts the pieces of its set that its wearer has on.</param>
        public Parameter(EquipmentEquipment model, bool isShowUse, int equipmentTargetUnitId) : this(
            model,
            isShowUse ? SetStatusDisplayType.DisplayBasedOnPlayerSetCount : SetStatusDisplayType.HideSetCountAndDisplayInDisabledColor,
            equipmentTargetUnitId)
        {
        }

        public Parameter(EquipmentEquipment model, SetStatusDisplayType displayType, int equipmentTargetUnitId)
        {
            (Model, EquipmentTargetUnitId, ActualGrowLevel) = (model, equipmentTargetUnitId, model.grow_level);
            BasicStatusParameter = new(model);
            AuraLevelParameter = new(model);
            EquipmentSetParameter = model.IsSetEquipment ? new(model, displayType) : null;
            if (displayType == SetStatusDisplayType.DisplayBasedOnPlayerSetCount)
                UpdateSetEquipmentCount();
        }

        /// <summary>The piece as it would be at another grow level.</summary>
        public Parameter(
            EquipmentEquipment model, bool calcBasicStatus, int calcGrowLevel, int equipmentTargetUnitId, SetStatusDisplayType displayType)
            : this(model, displayType, equipmentTargetUnitId)
        {
            BasicStatusParameter.CalcStatus = calcBasicStatus;
            BasicStatusParameter.CalcGrowLevel = ActualGrowLevel = calcGrowLevel;
        }

        public EquipmentEquipment Model { get; }
        public bool ResetCustomizeTab { get; set; }
        public bool IgnoreCustomizeTab { get; set; }

        /// <summary>The unit for which main and personal statuses are judged; 0 for none.</summary>
        public int EquipmentTargetUnitId { get; set; }

        public BasicStatus.Parameter BasicStatusParameter { get; }
        public AuraLevels.Parameter AuraLevelParameter { get; set; }
        public EquipmentSet.Parameter? EquipmentSetParameter { get; }

        /// <summary>Above 0, it is shown in place of the four attributes.</summary>
        public int AdditionalTotalStatus { get; set; }

        public int ActualGrowLevel { get; }
        public bool HasAdditionalTotalStatus => Model.IsCalcAdditionalStatusFromMaster || AdditionalTotalStatus > 0;

        /// <summary>For a piece that the player need not own.</summary>
        public static Parameter CreateForMountDialog(int equipmentId, int equipmentLevelId, int starCount)
        {
            var piece = EquipmentUtility.CreatePreview(equipmentId, equipmentLevelId, starCount);
            return new(piece, calcBasicStatus: true, 0, 0, SetStatusDisplayType.HideSetCountAndDisplayInDisabledColor)
            {
                AdditionalTotalStatus = piece.GetTotalAdditionalStatus(isCalcFromMaster: true),
            };
        }

        public void UpdateSetEquipmentCount() => EquipmentSetParameter?.SetCountValue =
            EntityRepository.GetOrNull<PlayerEquipmentEntity>()?.CountSetEquipments(Model.player_sub_unit_id, Model.EquipmentSetId) ?? 0;
    }
}
