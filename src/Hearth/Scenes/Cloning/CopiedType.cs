using System.Collections;
using System.Reflection;

namespace Hearth;

/// <summary>What has to be known of a type to copy its objects; looked up once.</summary>
sealed class CopiedType
{
    static readonly Dictionary<Type, CopiedType> Known = [];

    readonly Type type;

    CopiedType(Type type)
    {
        this.type = type;
        IsCollection = typeof(IEnumerable).IsAssignableFrom(type) && (type.IsArray || type.Namespace == typeof(List<>).Namespace);
    }

    /// <summary>All fields that a copy takes over. Those of <see cref="Component"/> itself belong to the engine.</summary>
    internal FieldInfo[] Fields => field ??= [.. FieldsOf(type)];

    /// <summary>Whether no object of the type can ever refer to a scene object.</summary>
    internal bool IsPlain { get; private set; }

    internal bool IsCollection { get; }

    /// <summary>An instance as the constructor leaves it: what it holds was made by itself, not given to it.</summary>
    internal object Untouched => field ??= Activator.CreateInstance(type)!;

    internal static CopiedType Of(Type type)
    {
        if (Known.TryGetValue(type, out CopiedType? known))
            return known;
        // Known before it is looked into, since types may refer to themselves.
        var copied = new CopiedType(type);
        Known[type] = copied;
        copied.IsPlain = copied.LooksPlain();
        return copied;
    }

    bool LooksPlain()
    {
        if (type.IsPrimitive || type.IsEnum || type == typeof(string))
            return true;
        if (typeof(Delegate).IsAssignableFrom(type) || typeof(Component).IsAssignableFrom(type) || type == typeof(SceneObject))
            return false;
        if (type.IsArray)
            return IsAlwaysPlain(type.GetElementType()!);
        if (IsCollection)
            return type.GetGenericArguments().All(IsAlwaysPlain);
        return type.Namespace?.StartsWith(nameof(System), StringComparison.Ordinal) == true && !type.IsGenericType
            || FieldsOf(type).All(field => IsAlwaysPlain(field.FieldType));
    }

    // A field of an open type may hold an object of a type derived from it.
    static bool IsAlwaysPlain(Type type) => (type.IsSealed || type.IsValueType) && Of(type).IsPlain;

    static IEnumerable<FieldInfo> FieldsOf(Type type)
    {
        for (Type? part = type; part != null && part != typeof(Component) && part != typeof(object); part = part.BaseType)
        {
            foreach (FieldInfo field in part.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                bool isOfItsOwnLife = field.FieldType == typeof(Routine) || field.FieldType == typeof(Tween) || field.IsDefined(typeof(StartsFreshAttribute));
                if (!isOfItsOwnLife)
                    yield return field;
            }
        }
    }
}
