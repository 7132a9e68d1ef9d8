namespace Korvane.Network.Apis;

public enum EquipmentCustomizeType { normal_grade = 1, high_grade }
