using System.Reflection;

namespace Korvane.Engine.Compiling;

/// <summary>A public field or property, as a layout sees it.</summary>
sealed class Member
{
    readonly MemberInfo info;

    public Member(MemberInfo info, Type type, bool isWritable)
    {
        (this.info, IsWritable) = (info, isWritable);
        Name = LowerInitial(info.Name);
        Type = Nullable.GetUnderlyingType(type) ?? type;
        Item = ItemOf(Type);
        IsMain = Attribute.IsDefined(info, typeof(MainAttribute));
        IsBelow = Attribute.IsDefined(info, typeof(BelowAttribute));
        IsPrototype = Attribute.IsDefined(info, typeof(PrototypeAttribute));
        Folder = info.GetCustomAttribute<AssetFolderAttribute>()?.Folder;
        Refers = IsReference(Single);
    }

    public string Name { get; }
    public Type Type { get; }

    /// <summary>What it is a list or an array of.</summary>
    public Type? Item { get; }

    public Type Single => Item ?? Type;
    public bool IsWritable { get; }
    public bool IsMain { get; }
    public bool IsBelow { get; }
    public bool IsPrototype { get; }
    public string? Folder { get; }

    /// <summary>It holds objects or components of the same layout.</summary>
    public bool Refers { get; }

    public bool IsEvent => Type.IsAssignableTo(typeof(IAuthoredEvent));

    /// <summary>It holds values with members of their own, which are written on lines with "-".</summary>
    public bool TakesRecords => Single.IsInterface || (!Refers && !IsEvent && !ValueReader.CanRead(Single) && Single.IsVisibleToLayouts());

    /// <summary>A field that says it is never null.</summary>
    public bool IsNotNull => info is FieldInfo { FieldType.IsValueType: false } declared
        && new NullabilityInfoContext().Create(declared).WriteState == NullabilityState.NotNull;

    public static string LowerInitial(string name) => name is [var initial, .. var rest] ? char.ToLowerInvariant(initial) + rest : name;

    public static Type? ItemOf(Type type) =>
        type.IsArray ? type.GetElementType()
        : type.GenericTypeArguments is [var item] && type.IsAssignableFrom(typeof(List<>).MakeGenericType(item)) ? item
        : null;

    public object? Get(object holder) => info is FieldInfo declared ? declared.GetValue(holder) : ((PropertyInfo)info).GetValue(holder);

    public void Set(object holder, object? value)
    {
        if (info is FieldInfo declared)
            declared.SetValue(holder, value);
        else
            ((PropertyInfo)info).SetValue(holder, value);
    }

    static bool IsReference(Type type) =>
        type == typeof(Node) || type == typeof(Rect) || type.IsAssignableTo(typeof(Component)) || type.IsInterface;
}
