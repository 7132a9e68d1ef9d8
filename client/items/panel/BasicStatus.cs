/*
 * Turns a piece into one or two lines of basic values and shows them through StatusBlock. The
 * nested Parameter decides whether the numbers are the piece's own or are reckoned for another
 * grow level, and EquipmentInfo reads the same object so that its score agrees with them.
 */
namespace Korvane.Common.Equipment;

/// <summary>What a piece adds by its kind: attack, guard or big hit.</summary>
public sealed class BasicStatus : StatusBlock
{
    public Text? afterGrowLevelMessage;

    public void Setup(Parameter parameter)
    {
        Show(parameter.ToCommonTitleParameters());
        // The message needs both the flag and a level above 0; otherwise null hides it. CalcStatus
        // plays no part in this.
        afterGrowLevelMessage?.SetOrHide(parameter is { ShowAfterGrowLevelMessage: true, CalcGrowLevel: > 0 and var level } ? level : null);
    }

    public sealed class Parameter(EquipmentEquipment model)
    {
        public EquipmentEquipment Model => model;

        /// <summary>Reckons the values for <see cref="CalcGrowLevel"/> instead of reading the piece's own.</summary>
        public bool CalcStatus { get; set; }

        public int CalcGrowLevel { get; set; }
        public bool ShowAfterGrowLevelMessage { get; set; }
        public bool HasMinStatus => model.EquipmentType == EquipmentType.weapon;

        /// <summary>
        /// CalcGrowLevel counts here only while CalcStatus is set; without it the stored value is
        /// read and the level is ignored.
        /// </summary>
        public int GetMaxStatus() => CalcStatus ? model.GetMaxStatus(CalcGrowLevel) : model.status_max;

        public int GetMinStatus() => CalcStatus ? model.GetMinStatus(CalcGrowLevel) : model.status_min;

        /// <summary>
        /// A weapon gives two lines, the minimum first, and other kinds give the maximum alone.
        /// </summary>
        public IEnumerable<CommonParameter.Parameter> ToCommonTitleParameters()
        {
            if (HasMinStatus)
                yield return new(model.BasicStatusParameterName(isMin: true), GetMinStatus());
            yield return new(model.BasicStatusParameterName(isMin: false), GetMaxStatus());
        }
    }
}
